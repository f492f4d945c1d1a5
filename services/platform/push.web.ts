import type * as phone from './push';

export const HANDLED_TAP = 'handledNotification';
export const canAskNotifications: boolean = false;
export const notificationsAllowed: typeof phone.notificationsAllowed = async () => false;
export const askNotifications: typeof phone.askNotifications = async () => false;
export const pushToken: typeof phone.pushToken = async () => Promise.reject(new Error('Browsers get no push messages'));
export const getBadge: typeof phone.getBadge = async () => 0;
export const setBadge: typeof phone.setBadge = async () => false;
export const dismissNotifications: typeof phone.dismissNotifications = async () => {};
export const prepareNotifications: typeof phone.prepareNotifications = async () => {};
export const onNotificationTap: typeof phone.onNotificationTap = () => () => {};
