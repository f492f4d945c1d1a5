import { useRoute } from '@react-navigation/native';
import { getCurrentRoute, pop } from '../../services/navigation';

/**
 * Gives what was found to the screen that asked for it, and closes the search's own.
 * A second press, or an answer that comes after the customer has left, does nothing.
 */
export const useHandBack = <Found>(give: ((found: Found) => void) | undefined, screens = 1) => {
  const { key } = useRoute();
  return (found: Found) => {
    if (getCurrentRoute()?.key !== key) return;
    // After a browser's reload the callback is gone.
    give?.(found);
    pop(screens);
  };
};
