import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { password } from '../../../components/editor/rules';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';

export const EditPasswordScreen = () => {
  const form = useEditor({
    schema: v.object({ password, newPassword: password }),
    start: { password: '', newPassword: '' },
    startsDisabled: true,
    request: 'EDIT_PASSWORD',
    save: (values, send) => send(values),
    serverNames: { password: 'current_password', newPassword: 'password' },
  });

  return (
    <EditorPage title={t('common.password')} form={form}>
      <Input.Password
        {...form.text('password', { next: 'newPassword' })}
        label={t('editPassword.lastPassword')}
        autoFocus
        autoComplete="current-password"
      />
      <Input.Password
        {...form.text('newPassword')}
        label={t('editPassword.newPassword')}
        showPasswordScore
        autoComplete="new-password"
      />
    </EditorPage>
  );
};
