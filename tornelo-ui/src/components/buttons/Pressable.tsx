import type { ReactNode, Ref } from 'react';
import {
  type AccessibilityProps,
  type LayoutChangeEvent,
  Pressable as NativePressable,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { groupKeys } from '../choices/groupKeys';
import { type KeyActions, onKeys } from '../onKeys';

export interface PressableProps extends AccessibilityProps {
  ref?: Ref<View>;
  children?: ReactNode;
  /** Called without the press event, so that any action with optional arguments can be given. */
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** How far outside its edges a finger still counts: see `slopFor`. */
  hitSlop?: number;
  tabIndex?: 0 | -1;
  /** What other keys do in a browser while it has the focus. */
  keys?: KeyActions;
  testID?: string;
  /** The size name of the button that is drawn on it. */
  size?: string;
}

const FINGER = 44;
/** What a control of this side lacks on each edge to be hit by a finger. */
export const slopFor = (side: number) => Math.max(0, (FINGER - side) / 2);

/** What browsers leave to us: by themselves they press only buttons with both keys. */
const pressKeys: Record<string, string> = {
  checkbox: ' ',
  option: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  link: 'Enter',
};
const keysOf = (role: string, press?: () => void): KeyActions => ({
  ...((role === 'radio' || role === 'tab') && groupKeys),
  ...(role in pressKeys && { [pressKeys[role]!]: press }),
});

/** Browsers tell of the mouse too. */
type PressState = { pressed: boolean; hovered?: boolean };

const ripple = { color: 'rgba(19,21,27,0.08)', foreground: true };

/**
 * The kit's press area: it darkens under a mouse, fades while pressed, on Android it ripples too.
 * Without an action it is a plain box.
 */
export const Pressable = ({ children, onPress, containerStyle, role, keys, size: _, ...rest }: PressableProps) => {
  const { disabled, hitSlop, ...box } = rest;
  if (!onPress && !disabled) {
    return (
      // By some roles alone it would be a stop for the Tab key.
      <View tabIndex={role && -1} {...box} role={role} style={containerStyle}>
        {children}
      </View>
    );
  }
  const { borderRadius, borderWidth = 0 } = StyleSheet.flatten(containerStyle) ?? {};
  const slop = hitSlop ? -hitSlop - borderWidth : 0;
  return (
    <NativePressable
      {...rest}
      {...onKeys({ ...keysOf(role ?? 'button', disabled ? undefined : onPress), ...keys })}
      role={role ?? 'button'}
      onPress={onPress && (() => onPress())}
      // A ripple does not keep to round corners: there the fade has to do.
      android_ripple={borderRadius ? undefined : ripple}
      style={({ pressed }) => [containerStyle, pressed && { opacity: 0.7 }]}
    >
      {({ hovered }: PressState) => (
        <>
          {/* Browsers know no hitSlop: a child that stands out takes the press there. */}
          {Platform.OS === 'web' && slop < 0 && (
            <View style={{ position: 'absolute', top: slop, right: slop, bottom: slop, left: slop }} />
          )}
          {children}
          {hovered && !disabled && <View style={[styles.hover, { borderRadius, margin: -borderWidth }]} />}
        </>
      )}
    </NativePressable>
  );
};

const styles = StyleSheet.create({
  hover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(19,21,27,0.05)', pointerEvents: 'none' },
});
