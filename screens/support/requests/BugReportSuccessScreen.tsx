import { SuccessPage } from '../../../components/page/SuccessPage';
import { navigate } from '../../../services/navigation';

export const BugReportSuccessScreen = () => (
  <SuccessPage
    title="Merci pour votre retour !"
    subtitle="Nous mettons tout en oeuvre pour améliorer votre expérience utilisateur, par conséquent votre retour sera examiné sous peu."
    buttonTitle="Revenir sur le menu"
    onPress={() => navigate('Menu')}
  />
);
