import { SuccessPage } from '../../components/page/SuccessPage';
import { t } from '../../services/localizer';
import { close, navigate } from '../../services/navigation';

export const MyWalletRefundSuccessScreen = () => (
  <SuccessPage
    title={t('MyWalletRefundSuccess.refundDone')}
    subtitle={t('MyWalletRefundSuccess.refundDoneDescription')}
    buttonCaption={t('MyWalletRefundSuccess.buttonCaption')}
    buttonTitle={t('MyWalletRefundSuccess.buttonTitle')}
    onPress={() => {
      navigate('MyWallet');
      close('MyWalletRefundSuccess');
    }}
  />
);
