import { storeData, storedValue } from '@tornelo/tornelo-ui';
import { buildNumber } from '../../services/settings';

const AFTER_LAUNCH_SCREEN = 1000;

/** The first start of another build tells what is new in it; a fresh install has nothing to compare with. */
export const checkUpdateMessage = async (show: () => void) => {
  const last = await storedValue<number>('actualVersion');
  await storeData('actualVersion', buildNumber);
  if (last === null || last === buildNumber) return;
  const { getMajInfos } = await import('./majInfos');
  if (getMajInfos()[buildNumber]) setTimeout(show, AFTER_LAUNCH_SCREEN);
};
