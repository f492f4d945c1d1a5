import { Linking } from 'react-native';

export const hasSystemSettings: boolean = true;

/** The app's own page in the phone's settings. */
export const openSystemSettings = () => Linking.openSettings();
