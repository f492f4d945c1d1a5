import { ActionSheetIOS, Platform } from 'react-native';
import { colors } from '../theme/colors';

export interface ActionSheet {
  title?: string;
  options: string[];
  /** The option that does nothing; leaving the sheet chooses it. */
  cancelIndex: number;
  /** Drawn in red. */
  destructiveIndex?: number;
}

/** Returns how to take the sheet away. */
type ShowSheet = (sheet: ActionSheet, choose: (index: number) => void) => () => void;

/** Only iPhones have an action sheet of their own. */
export const showSystemSheet: ShowSheet | undefined =
  Platform.OS === 'ios'
    ? ({ title, options, cancelIndex, destructiveIndex }, choose) => {
        let isOpen = true;
        // React Native makes no cancel button of a destructive one, and a tap beside the sheet needs a cancel button.
        const look =
          destructiveIndex === cancelIndex
            ? { cancelButtonTintColor: colors.danger500 }
            : { destructiveButtonIndex: destructiveIndex };
        ActionSheetIOS.showActionSheetWithOptions(
          { title, options, cancelButtonIndex: cancelIndex, ...look },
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
