import { SuccessPage } from '../../components/page/SuccessPage';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';

export const MyWalletRefundSuccessScreen = () => (
  <SuccessPage
    title={t('MyWalletRefundSuccess.refundDone')}
    subtitle={t('MyWalletRefundSuccess.refundDoneDescription')}
    buttonCaption={t('MyWalletRefundSuccess.buttonCaption')}
    buttonTitle={t('MyWalletRefundSuccess.buttonTitle')}
    onPress={() => navigate('MyWallet')}
  />
);
