import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../components/editor/EditorPage';
import { says } from '../../components/editor/rules';
import { useEditor } from '../../components/editor/useEditor';
import { useHandBack } from '../../components/page/useHandBack';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';

const schema = v.object({
  title: v.pipe(v.string(), v.regex(/\S/, says('formik.requiredTitle')), v.maxLength(80, 'Maximum 80 caractères')),
});

export const EditRecapTitleScreen = ({ route: { params } }: ScreenProps<'EditRecapTitle'>) => {
  const handBack = useHandBack(params?.updateValue);
  const form = useEditor({ schema, start: { title: params?.title ?? '' }, save: ({ title }) => handBack(title) });

  return (
    <EditorPage title={t('common.title')} button={t('common.validate')} form={form}>
      <Input.Text {...form.text('title')} label={t('common.title')} autoFocus autoCapitalize="none" />
    </EditorPage>
  );
};
