import { clearCache, clearData } from '@tornelo/tornelo-ui';
import { resetNotificationsNumber } from '../phone/push';
import { HANDLED_TAP } from '../platform/push';

/** Forgets the customer on this device, but for the keys to keep. */
export const resetLocalStorage = async ({ keep = [] }: { keep?: string[] } = {}) => {
  // Keep the last handled notification: phones may report its tap again at the next start.
  await clearData([HANDLED_TAP, ...keep]);
  resetNotificationsNumber();
  clearCache();
};
