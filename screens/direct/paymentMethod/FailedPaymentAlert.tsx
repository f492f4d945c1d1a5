import { Alert } from '@tornelo/tornelo-ui';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';

/** Leads to where the payment method is changed. */
export const FailedPaymentAlert = ({ relationId }: { relationId: number }) => (
  <Alert.Hight
    chevron
    type="danger"
    title={t('kavoroDirect.myRelation.paymentError')}
    onPress={() => navigate('KavoroDirectManageRelation', { relationId })}
  />
);
