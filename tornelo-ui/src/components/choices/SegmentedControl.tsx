import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors';
import { nativeDriver, useAnimatedValue } from '../../theme/motion';
import { normalizePx } from '../../theme/screen';
import { Body16 } from '../../theme/text';
import { shadow, spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';
import { Pressable } from '../buttons/Pressable';

export interface SegmentedControlHandle {
  /** Does what a press on that segment does. */
  navigateToIndex: (index?: number) => void;
}

export interface SegmentedControlProps {
  ref?: Ref<SegmentedControlHandle>;
  values: string[];
  /** Called as soon as a segment is asked for, also when it is the chosen one. */
  onChange: (index: number) => void;
  onAnimationComplete?: (index: number) => void;
  /** Chosen at the start. */
  defaultIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Equal segments with a white pill that slides to the chosen one. */
export const SegmentedControl = ({
  ref,
  values,
  onChange,
  onAnimationComplete,
  defaultIndex = 0,
  containerStyle,
}: SegmentedControlProps) => {
  const [current, setCurrent] = useState(defaultIndex);
  const [width, setWidth] = useState(useWindow().width - 2 * spacing.m - 2 * spacing.xs);
  const position = useAnimatedValue(defaultIndex);
  const segmentWidth = width / values.length;

  const navigateToIndex = (index = 0) => {
    onChange(index);
    setCurrent(index);
    Animated.timing(position, { toValue: index, duration: 200, ...nativeDriver }).start(
      ({ finished }) => finished && onAnimationComplete?.(index),
    );
  };
  useImperativeHandle(ref, () => ({ navigateToIndex }));

  return (
    <View style={[styles.box, containerStyle]}>
      <View role="tablist" onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.row}>
        <Animated.View
          style={[
            styles.pill,
            { width: segmentWidth, transform: [{ translateX: Animated.multiply(position, segmentWidth) }] },
          ]}
        />
        {values.map((title, index) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={index === current}
            onPress={() => navigateToIndex(index)}
            hitSlop={spacing.xs}
            containerStyle={styles.segment}
          >
            <Body16
              fontWeight="semibold"
              numberOfLines={1}
              style={{
                // A title darkens as the pill arrives under it.
                opacity: position.interpolate({
                  inputRange: [index - 1, index, index + 1],
                  outputRange: [FAINT, 1, FAINT],
                  extrapolate: 'clamp',
                }),
              }}
            >
              {title}
            </Body16>
          </Pressable>
        ))}
      </View>
    </View>
  );
};

/** The lowest opacity at which a title is still readable on the grey. */
const FAINT = 0.65;

const styles = StyleSheet.create({
  box: {
    height: normalizePx(44),
    marginHorizontal: spacing.m,
    padding: spacing.xs,
    borderRadius: normalizePx(12),
    backgroundColor: colors.gray100,
  },
  row: { flex: 1, flexDirection: 'row' },
  pill: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderRadius: normalizePx(8),
    backgroundColor: colors.white,
    ...shadow.small,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: normalizePx(8),
  },
});
