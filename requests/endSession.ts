import { attempt } from '../services/attempt';
import { navigate, whenReady } from '../services/navigation';
import { resetLocalStorage } from '../services/resetLocalStorage';
import type { Action } from '../store/actions';

interface Ending {
  /** Where the visitor lands. */
  redirect?: () => void;
  /** Device-store keys that survive. */
  keep?: string[];
}

/**
 * The one way out: the slices and the device store are empty before the app shows the visitor's tabs.
 * It may be asked twice, and before there is any screen.
 */
export const endSession = async (
  put: (action: Action) => void,
  { redirect = () => navigate('Home'), keep }: Ending = {},
) => {
  put({ type: 'LOGOUT_RESULT' });
  await attempt(() => resetLocalStorage({ keep }));
  whenReady(() => navigate('Loading', { type: 'logout', redirect, keep }));
};
