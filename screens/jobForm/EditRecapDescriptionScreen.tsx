import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../components/editor/EditorPage';
import { required } from '../../components/editor/rules';
import { useEditor } from '../../components/editor/useEditor';
import { useHandBack } from '../../components/page/useHandBack';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';

const schema = v.object({ description: required('formik.requiredDescription') });

export const EditRecapDescriptionScreen = ({ route: { params } }: ScreenProps<'EditRecapDescription'>) => {
  const handBack = useHandBack(params?.updateValue);
  const form = useEditor({
    schema,
    start: { description: params?.description ?? '' },
    save: ({ description }) => handBack(description),
  });

  return (
    <EditorPage title={t('common.description')} button={t('common.validate')} form={form}>
      <Input.Multiline {...form.lines('description')} label={t('common.description')} autoFocus />
    </EditorPage>
  );
};
