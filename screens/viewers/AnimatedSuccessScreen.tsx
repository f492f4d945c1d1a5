import { SuccessPage } from '../../components/page/SuccessPage';
import { popToTop } from '../../services/navigation';
import type { ScreenProps } from '../../services/routeParams';

/** A success page whose texts and button come from the route's parameters. */
export const AnimatedSuccessScreen = ({ route }: ScreenProps<'AnimatedSuccess'>) => {
  const { action = popToTop, ...texts } = route.params;
  return <SuccessPage {...texts} onPress={action} />;
};
