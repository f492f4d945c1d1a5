import type { ReactNode, Ref } from 'react';
import {
  type AccessibilityProps,
  Pressable as NativePressable,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { onKeys } from './onKeys';

export interface PressableProps extends AccessibilityProps {
  ref?: Ref<View>;
  children?: ReactNode;
  /** Called without the press event, so that any action with optional arguments can be given. */
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** How far outside its edges a finger still counts: see `slopFor`. */
  hitSlop?: number;
  tabIndex?: 0 | -1;
  /** What other keys do in a browser while it has the focus. */
  keys?: Record<string, () => void>;
  testID?: string;
  /** The size name of the button that is drawn on it. */
  size?: string;
}

const FINGER = 44;
/** What a control of this side lacks on each edge to be hit by a finger. */
export const slopFor = (side: number) => Math.max(0, (FINGER - side) / 2);

/** The keys that a browser leaves to us: by itself it presses only buttons with both. */
const keysByRole: Record<string, string> = {
  checkbox: ' ',
  option: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  link: 'Enter',
};

const ripple = { color: 'rgba(19,21,27,0.08)', foreground: true };

/** The kit's press area: it fades while pressed, on Android it ripples too. Without an action it is a plain box. */
export const Pressable = ({ children, onPress, containerStyle, role, keys, size: _, ...rest }: PressableProps) => {
  const { disabled, hitSlop, ...box } = rest;
  if (!onPress && !disabled) {
    return (
      <View {...box} role={role} style={containerStyle}>
        {children}
      </View>
    );
  }
  const key = keysByRole[role ?? ''];
  // A ripple does not keep to round corners: there the fade has to do.
  const isRound = Boolean(StyleSheet.flatten(containerStyle)?.borderRadius);
  return (
    <NativePressable
      {...rest}
      {...((key || keys) && onKeys({ ...keys, ...(key && { [key]: disabled ? undefined : onPress }) }))}
      role={role ?? 'button'}
      onPress={onPress && (() => onPress())}
      android_ripple={isRound ? undefined : ripple}
      style={({ pressed }) => [containerStyle, pressed && { opacity: 0.7 }]}
    >
      {/* Browsers know no hitSlop: a child that stands out takes the press there. */}
      {Platform.OS === 'web' && Boolean(hitSlop) && (
        <View style={{ position: 'absolute', top: -hitSlop!, right: -hitSlop!, bottom: -hitSlop!, left: -hitSlop! }} />
      )}
      {children}
    </NativePressable>
  );
};
