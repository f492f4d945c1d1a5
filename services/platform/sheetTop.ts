import { Platform } from 'react-native';

/** Whether a page with the look `sheet` leaves black behind the clock. */
export const hasBlackSheetTop: boolean = Platform.OS === 'ios';
