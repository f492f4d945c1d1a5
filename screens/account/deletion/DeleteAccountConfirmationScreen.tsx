import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { says } from '../../../components/editor/rules';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';

// Below the minimum for new passwords: older accounts have shorter ones.
const schema = v.object({ password: v.pipe(v.string(), v.minLength(6, says('formik.requiredPassword'))) });

export const DeleteAccountConfirmationScreen = ({ route: { params } }: ScreenProps<'DeleteAccountConfirmation'>) => {
  const form = useEditor({
    schema,
    start: { password: '' },
    startsDisabled: true,
    request: 'DELETE_ACCOUNT',
    save: ({ password }, send) => send({ ...params, password }),
  });

  return (
    <EditorPage
      title={t('deleteAccountScreen.headerTitle')}
      button={t('deleteAccountConfirmationScreen.confirmDelete')}
      danger
      form={form}
    >
      <Input.Password
        {...form.text('password')}
        label={t('common.password')}
        placeholder={t('common.password')}
        description={t('deleteAccountConfirmationScreen.pageDescription')}
        autoComplete="current-password"
      />
    </EditorPage>
  );
};
