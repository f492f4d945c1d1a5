import { SuccessPage } from '../../../components/page/SuccessPage';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';

/** Wherever the form was opened, the way back from the tickets leads through the help centre to the menu. */
const showTickets = () => {
  navigate('Menu');
  navigate('MyHelps');
  navigate('Tickets');
};

export const ContactCustomerServiceSuccessScreen = () => (
  <SuccessPage
    title={t('contactCustomerServiceSuccess.title')}
    subtitle={t('contactCustomerServiceSuccess.subtitle')}
    buttonTitle={t('contact.showAllTickets')}
    onPress={showTickets}
  />
);
