import { Platform } from 'react-native';

/** An account's page in the network's own app. */
export const instagramLink = (account: string) => `instagram://user?username=${account}`;

export const facebookLink = (page: { ios: string; android: string }): string =>
  Platform.OS === 'ios' ? `fb://profile/${page.ios}` : `fb://page/${page.android}`;
