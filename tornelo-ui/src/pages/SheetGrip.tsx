import { useEffect, useRef } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { colors } from '../theme/colors';
import { Body18, type Color } from '../theme/text';
import { spacing } from '../theme/theme';

interface SheetGripProps {
  title?: string;
  color: Color;
  /** Where the sheet stands. */
  offset: Animated.Value;
  /** Called with the offset that the finger asks for. */
  onDrag: (offset: number) => void;
  /** Called with the distance from where the finger began; downwards is positive. */
  onRelease: (distance: number) => void;
}

/** The top of a sheet, by which it is dragged: a bar and the title. */
export const SheetGrip = ({ title, color, offset, onDrag, onRelease }: SheetGripProps) => {
  const position = useRef(0);
  const start = useRef(0);

  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      position.current = value;
    });
    return () => offset.removeListener(listener);
  }, [offset]);

  const drag = Gesture.Pan()
    .withTestId('SheetGrip')
    .onStart(() => {
      start.current = position.current;
    })
    .onUpdate(({ translationY }) => onDrag(start.current + translationY))
    .onEnd(({ translationY }, completed) => onRelease(completed ? translationY : 0));

  return (
    <GestureDetector gesture={drag}>
      <View collapsable={false}>
        <View style={styles.grabArea}>
          <View style={styles.grabBar} />
        </View>
        {title ? (
          <View style={styles.title}>
            <Body18 fontWeight="medium" textAlign="center" color={color} role="heading">
              {title}
            </Body18>
          </View>
        ) : null}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  grabArea: { height: 50, marginTop: -20, paddingTop: 30, paddingBottom: spacing.s, alignItems: 'center' },
  grabBar: { width: 30, height: 5, borderRadius: 5, backgroundColor: colors.gray100 },
  title: {
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.s,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray100,
  },
});
