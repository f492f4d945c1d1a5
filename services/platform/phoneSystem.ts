import { Platform } from 'react-native';

/** Whose apps this device runs. */
export const phoneSystem = Platform.OS as 'ios' | 'android';
