import { Platform } from 'react-native';

/** Whether the picker closes before the file is there: iPhones fetch it from iCloud only then. */
export const filesComeLate: boolean = Platform.OS === 'ios';
