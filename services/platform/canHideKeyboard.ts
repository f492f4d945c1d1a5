import { Platform } from 'react-native';

/** Whether the system has its own key for hiding the keyboard. iOS has none. */
export const canHideKeyboard = Platform.OS !== 'ios';
