import { Input } from '@tornelo/tornelo-ui';
import { EditorPage } from '../../../components/editor/EditorPage';
import { usePhoneEditor } from '../../../components/editor/usePhoneEditor';
import { failureOf } from '../../../services/failure';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';
import { useDispatch } from '../../../store/useDispatch';

export const EditPhoneNumberScreen = ({ route: { params } }: ScreenProps<'EditPhoneNumber'>) => {
  const validateCallback = params?.validateCallback;
  const dispatch = useDispatch();
  const form = usePhoneEditor({
    start: params?.defaultValue,
    request: 'EDIT_PHONE_NUMBER',
    save: ({ phone }, send) =>
      send({
        phoneNumber: phone,
        onEnd: (succeeded) => succeeded && validateCallback?.(phone),
        // Opened from a request, a failure must show: its jobbers would go on calling the old number.
        errorCallback: (error) =>
          validateCallback && dispatch({ type: 'DISPATCH_ERROR', error: failureOf(error).message }),
      }),
  });

  return (
    <EditorPage title={t('common.phoneNumber')} form={form}>
      <Input.Phone {...form.field} label={t('common.phoneNumber')} autoFocus />
    </EditorPage>
  );
};
