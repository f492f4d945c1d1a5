import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { firstName } from '../../../components/editor/rules';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';

export const EditFirstNameScreen = ({ route: { params } }: ScreenProps<'EditFirstName'>) => {
  const form = useEditor({
    schema: v.object({ firstName }),
    start: { firstName: params?.defaultValue ?? '' },
    request: 'EDIT_FIRST_NAME',
    save: (values, send) => send(values),
  });

  return (
    <EditorPage title={t('common.firstName')} form={form}>
      <Input.Text {...form.text('firstName')} label={t('common.firstName')} autoFocus autoComplete="given-name" />
    </EditorPage>
  );
};
