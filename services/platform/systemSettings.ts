import { Linking } from 'react-native';

/** The app's own page in the phone's settings. */
export const openSystemSettings = () => Linking.openSettings();
