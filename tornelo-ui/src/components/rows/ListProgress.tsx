import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hexColor } from '../../theme/colors';
import type { Color } from '../../theme/text';
import { radius, spacing } from '../../theme/theme';
import { Pressable } from '../buttons/Pressable';
import { Icon } from '../icons/Icon';
import { ProgressBar } from '../indicators/ProgressBar';
import { drawSlot, type Slot } from '../slot';

export interface ListProgressProps {
  LeftComponent: Slot;
  RightComponent: Slot;
  /** 0 to 100. */
  progress: number;
  progressColor?: Color;
  backgroundColor?: Color;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A card with a progress bar under its two texts. */
export const ListProgress = ({
  LeftComponent,
  RightComponent,
  progress,
  progressColor,
  backgroundColor,
  containerStyle,
  onPress,
}: ListProgressProps) => {
  const [width, setWidth] = useState(0);
  return (
    <Pressable
      onPress={onPress}
      containerStyle={[styles.card, containerStyle, { backgroundColor: hexColor(backgroundColor) }]}
    >
      <View style={styles.left} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && (
          <>
            <View style={styles.texts}>
              {drawSlot(LeftComponent)}
              {drawSlot(RightComponent)}
            </View>
            <ProgressBar percent={progress} width={width} color={progressColor} showPercent={false} />
          </>
        )}
      </View>
      <Icon name="angle-right" size="medium" color={progressColor} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderRadius: radius.medium,
  },
  left: { flex: 1, minHeight: spacing.ml },
  texts: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s, marginBottom: spacing.s },
});
