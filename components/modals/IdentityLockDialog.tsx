import { InfosModal } from '@tornelo/tornelo-ui';
import { t } from '../../services/localizer';

/** Once a customer's identity is verified, only customer service can change it. */
export const IdentityLockDialog = ({ visible, hide }: { visible: boolean; hide: () => void }) => (
  <InfosModal
    visible={visible}
    title={t('editProfile.contactCustomerCareForEdit.title')}
    description={t('editProfile.contactCustomerCareForEdit.description')}
    buttonTitle={t('common.agree')}
    cancelTitle={t('common.cancel')}
    onPress={hide}
    onCancelPress={hide}
    closeModal={hide}
  />
);
