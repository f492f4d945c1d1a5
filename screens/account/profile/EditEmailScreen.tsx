import { Input } from '@tornelo/tornelo-ui';
import { useSelector } from 'react-redux';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { email } from '../../../components/editor/rules';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { ScreenProps } from '../../../services/routeParams';
import { selectProfile } from '../../../store/profile';

export const EditEmailScreen = ({ route: { params } }: ScreenProps<'EditEmail'>) => {
  const { emailConfirmed } = useSelector(selectProfile);
  const form = useEditor({
    schema: v.object({ email }),
    start: { email: params?.defaultValue ?? '' },
    request: 'EDIT_EMAIL',
    save: (values, send) => {
      const change = (code?: string) => send({ ...values, code });
      if (emailConfirmed) navigate('ConfirmCode', { type: 'email', callback: change });
      else change();
    },
  });

  return (
    <EditorPage title={t('common.email')} form={form}>
      <Input.Text
        {...form.text('email')}
        label={t('common.email')}
        autoFocus
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
      />
    </EditorPage>
  );
};
