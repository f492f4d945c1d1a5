import { allowedMeanwhile, getPushNotificationToken } from '../services/phone/push';
import type { Action } from '../store/actions';

/** Registers this device for push notifications. Don't await it: some phones never get a push token. */
export const registerDevice = async (dispatch: (action: Action) => void) => {
  const token = await getPushNotificationToken();
  if (token) dispatch({ type: 'SEND_PUSH_NOTIFICATION_TOKEN', token });
};

/** For a return to the app: registers a device that could not be registered before. */
export const registerIfAllowedMeanwhile = async (dispatch: (action: Action) => void) => {
  if (await allowedMeanwhile()) await registerDevice(dispatch);
};
