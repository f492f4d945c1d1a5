import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { lastName } from '../../../components/editor/rules';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';

export const EditLastNameScreen = ({ route: { params } }: ScreenProps<'EditLastName'>) => {
  const form = useEditor({
    schema: v.object({ lastName }),
    start: { lastName: params?.defaultValue ?? '' },
    request: 'EDIT_LAST_NAME',
    save: (values, send) => send(values),
  });

  return (
    <EditorPage title={t('common.lastName')} form={form}>
      <Input.Text {...form.text('lastName')} label={t('common.lastName')} autoFocus autoComplete="family-name" />
    </EditorPage>
  );
};
