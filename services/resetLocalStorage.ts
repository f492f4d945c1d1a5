import { clearCache, clearData } from '@tornelo/tornelo-ui';
import { HANDLED_TAP } from './platform/push';
import { resetNotificationsNumber } from './push';

/** Forgets the customer on this device, but for the keys to keep. */
export const resetLocalStorage = async ({ keep = [] }: { keep?: string[] } = {}) => {
  // Phones may report the last tap again at their next start, whoever is there by then.
  await clearData([HANDLED_TAP, ...keep]);
  resetNotificationsNumber();
  clearCache();
};
