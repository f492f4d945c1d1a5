import { Platform } from 'react-native';

/** An account's page in the network's own app. A browser has none. */
export const instagramAppLink = (account: string): string | undefined => `instagram://user?username=${account}`;

export const facebookAppLink = (page: { ios: string; android: string }): string | undefined =>
  Platform.OS === 'ios' ? `fb://profile/${page.ios}` : `fb://page/${page.android}`;
