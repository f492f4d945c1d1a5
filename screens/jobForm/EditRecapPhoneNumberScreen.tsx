import { Input } from '@tornelo/tornelo-ui';
import { EditorPage } from '../../components/editor/EditorPage';
import { usePhoneEditor } from '../../components/editor/usePhoneEditor';
import { useHandBack } from '../../components/page/useHandBack';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';

export const EditRecapPhoneNumberScreen = ({ route: { params } }: ScreenProps<'EditRecapPhoneNumber'>) => {
  const handBack = useHandBack(params?.updateValue);
  const form = usePhoneEditor({ start: params?.phoneNumber, save: ({ phone }) => handBack(phone) });

  return (
    <EditorPage title={t('common.phoneNumber')} form={form}>
      <Input.Phone {...form.field} label={t('common.phoneNumber')} autoFocus />
    </EditorPage>
  );
};
