import { storeData, storedValue } from '@tornelo/tornelo-ui';
import { buildNumber } from '../../services/settings';

const AFTER_LAUNCH_SCREEN = 1000;

/** Shows what's new at the first start after an update, but not after a fresh install. */
export const checkUpdateMessage = async (show: () => void) => {
  const last = await storedValue<number>('actualVersion');
  await storeData('actualVersion', buildNumber);
  if (last === null || last === buildNumber) return;
  const { getMajInfos } = await import('./majInfos');
  if (getMajInfos()[buildNumber]) setTimeout(show, AFTER_LAUNCH_SCREEN);
};
