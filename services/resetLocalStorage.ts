import { clearCache, clearData } from '@tornelo/tornelo-ui';
import { resetNotificationsNumber } from './push';

/** Forgets the customer on this device, but for the keys to keep. */
export const resetLocalStorage = async ({ keep }: { keep?: string[] } = {}) => {
  await clearData(keep);
  resetNotificationsNumber();
  clearCache();
};
