import { SuccessPage } from '../../../components/page/SuccessPage';
import { t } from '../../../services/localizer';
import { close, navigate } from '../../../services/navigation';

const openTickets = () => {
  navigate('MyCesu');
  close('AddCESU', 'AddCESUSuccess');
};

export const AddCESUSuccessScreen = () => (
  <SuccessPage
    title={t('addCESUSuccess.title')}
    subtitle={t('addCESUSuccess.description')}
    buttonTitle={t('addCESUSuccess.button')}
    onPress={openTickets}
  />
);
