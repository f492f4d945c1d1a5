import { SuccessPage } from '../../components/page/SuccessPage';
import { popToTop } from '../../services/navigation';
import type { ScreenProps } from '../../services/routeParams';

/** A success whose texts and way on are its opener's. */
export const AnimatedSuccessScreen = ({ route }: ScreenProps<'AnimatedSuccess'>) => {
  const { action = popToTop, ...texts } = route.params;
  return <SuccessPage {...texts} onPress={action} />;
};
