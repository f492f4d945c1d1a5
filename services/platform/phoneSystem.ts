import { Platform } from 'react-native';

/** The operating system, which decides the app store. */
export const phoneSystem = Platform.OS as 'ios' | 'android';
