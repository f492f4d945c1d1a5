import { ActionSheetIOS, Platform } from 'react-native';
import type { ActionSheet } from '../components/sheets/actionSheetProps';

type ShowSheet = (sheet: ActionSheet, choose: (index: number) => void) => void;

/** Only iPhones have an action sheet of their own. */
export const showSystemSheet: ShowSheet | undefined =
  Platform.OS === 'ios'
    ? ({ cancelIndex, destructiveIndex, ...sheet }, choose) =>
        ActionSheetIOS.showActionSheetWithOptions(
          { ...sheet, cancelButtonIndex: cancelIndex, destructiveButtonIndex: destructiveIndex },
          choose,
        )
    : undefined;
