import { ActionSheetIOS, Platform } from 'react-native';
import type { ActionSheet } from '../components/sheets/actionSheetProps';

/** Returns how to take the sheet away. */
type ShowSheet = (sheet: ActionSheet, choose: (index: number) => void) => () => void;

/** Only iPhones have an action sheet of their own. */
export const showSystemSheet: ShowSheet | undefined =
  Platform.OS === 'ios'
    ? ({ title, options, cancelIndex, destructiveIndex }, choose) => {
        let isOpen = true;
        ActionSheetIOS.showActionSheetWithOptions(
          { title, options, cancelButtonIndex: cancelIndex, destructiveButtonIndex: destructiveIndex },
          (index) => {
            isOpen = false;
            choose(index);
          },
        );
        return () => {
          if (isOpen) ActionSheetIOS.dismissActionSheet();
        };
      }
    : undefined;
