import Constants from 'expo-constants';
import type { Settings } from '../app.config';

/** What the build was made with (see app.config.ts). */
export const settings = Constants.expoConfig?.extra as Settings;

export const appVersion = Constants.expoConfig?.version ?? '';
export const buildNumber = settings.BUILD_NUMBER;

/** A page of the marketplace's site for a country, made to be read inside the app. */
export const sitePage = (country: string, path: string) =>
  `${settings.BASE_URL_WITHOUT_COUNTRY}.${country}/${path}?inapp=true`;
