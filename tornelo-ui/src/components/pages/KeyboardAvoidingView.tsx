import { type KeyboardAvoidingViewProps, KeyboardAvoidingView as NativeAvoidingView } from 'react-native';
import { screen } from '../../theme/screen';

/**
 * Shrinks by what the keyboard covers, also on Android, whose window keeps its size.
 * The room that its footer leaves for the navigation bar goes behind the keyboard, like the bar.
 */
export const KeyboardAvoidingView = ({ keyboardVerticalOffset = 0, ...rest }: KeyboardAvoidingViewProps) => (
  <NativeAvoidingView
    behavior="padding"
    keyboardVerticalOffset={keyboardVerticalOffset - screen.navigationBarHeight}
    {...rest}
  />
);
