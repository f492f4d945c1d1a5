import {
  caveatBold,
  cerebriBold,
  cerebriMedium,
  cerebriRegular,
  cerebriSemiBold,
  getData,
  iconic,
  removeData,
} from '@tornelo/tornelo-ui';
import { loadAsync } from 'expo-font';
import { init } from '../requests/init';
import { attempt } from '../services/attempt';
import { initSentry } from '../services/crashReports';
import { loadI18n } from '../services/localizer';
import { startFacebook } from '../services/platform/facebook';
import { showNotificationsInForeground } from '../services/platform/push';
import { askTracking } from '../services/platform/tracking';
import { getPushNotificationToken } from '../services/push';
import { persistor, store } from '../store/store';

/** No text of the first screens is handwritten: this font may come later. */
const laterFonts = { 'caveat-bold': caveatBold };
const fonts = {
  'cerebri-bold': cerebriBold,
  'cerebri-semibold': cerebriSemiBold,
  'cerebri-medium': cerebriMedium,
  'cerebri-regular': cerebriRegular,
  iconic,
};

/** Staff mode never survives a restart, and neither does what it has loaded. */
const leaveStaffMode = async () => {
  if (await getData('veltToken')) store.dispatch({ type: 'RESET_ACCOUNT_DATA' });
  await removeData('veltToken');
  await removeData('veltId');
};

const registerDevice = async () => {
  const token = await getPushNotificationToken();
  if (token) store.dispatch({ type: 'SEND_PUSH_NOTIFICATION_TOKEN', token });
};

const askForTracking = async () => {
  const allowed = await askTracking();
  await startFacebook(allowed);
  if (allowed) void attempt(initSentry);
};

export interface Start {
  haveUserToken: boolean;
  alreadyLaunch: boolean;
}

/** Everything that must stand before the first screen, in order. */
export const startUp = async (): Promise<Start> => {
  const fontsLoaded = attempt(() => loadAsync(fonts));
  await persistor.restored;
  await attempt(loadI18n);
  store.dispatch(init());
  await attempt(leaveStaffMode);
  const alreadyLaunch = await attempt(() => getData('alreadyLaunch'));
  await fontsLoaded;
  store.dispatch({ type: 'GET_API_VERSION' });
  void attempt(() => loadAsync(laterFonts));
  void attempt(showNotificationsInForeground);
  void attempt(registerDevice);
  await attempt(askForTracking);
  // Read last: the server may have ended the session meanwhile.
  const token = await attempt(() => getData('token'));
  return { haveUserToken: !!token, alreadyLaunch: !!alreadyLaunch };
};
