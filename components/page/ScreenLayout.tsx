import { useIsFocused } from '@react-navigation/native';
import { ActionSheetHost, noOutline, useArrival, useBackClosesSheet } from '@tornelo/tornelo-ui';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useScreenFocus } from '../../services/platform/screenFocus';

/** Wraps every screen. One that is covered or on its way out takes neither the keyboard's focus nor taps. */
export const ScreenLayout = ({ children }: { children: ReactNode }) => {
  const isShown = useIsFocused();
  const screen = useRef<View>(null);
  useScreenFocus(screen, isShown);
  useBackClosesSheet();
  useArrival(isShown);
  return (
    <View
      ref={screen}
      {...{ inert: !isShown }}
      // Phones don't know `inert`.
      onStartShouldSetResponderCapture={() => !isShown}
      tabIndex={-1}
      style={[{ flex: 1 }, noOutline]}
    >
      {children}
      <ActionSheetHost />
    </View>
  );
};
