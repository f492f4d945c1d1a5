import { SuccessPage } from '../../../components/page/SuccessPage';
import { t } from '../../../services/localizer';
import { close, navigate, replace } from '../../../services/navigation';
import { hasUnsentTickets } from './unsentTickets';

const openTickets = () => {
  if (hasUnsentTickets()) {
    // Tickets may be added while others are sent: the way back leads to them.
    replace('MyCesu');
  } else {
    navigate('MyCesu');
    close('AddCESU', 'AddCESUSuccess');
  }
};

export const AddCESUSuccessScreen = () => (
  <SuccessPage
    title={t('addCESUSuccess.title')}
    subtitle={t('addCESUSuccess.description')}
    buttonTitle={t('addCESUSuccess.button')}
    onPress={openTickets}
  />
);
