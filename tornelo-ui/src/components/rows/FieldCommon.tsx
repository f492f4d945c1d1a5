import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors';
import { innerOutline } from '../../theme/outline';
import { spacing } from '../../theme/theme';
import { Pressable } from '../buttons/Pressable';
import { drawSlot, type Slot } from '../slot';

export interface FieldCommonProps {
  LeftComponent?: Slot;
  TitleComponent?: Slot;
  /** Takes what room is left, at the end of the row. */
  RightComponent?: Slot;
  showSeparator?: boolean;
  /** Dims both sides, not the title. */
  canceled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The frame of the read-only rows: a label and its value on one line. */
export const FieldCommon = ({
  LeftComponent,
  TitleComponent,
  RightComponent,
  showSeparator,
  canceled,
  onPress,
  style,
}: FieldCommonProps) => {
  const dimmed = canceled && styles.canceled;
  return (
    <Pressable onPress={onPress} containerStyle={[styles.row, innerOutline, showSeparator && styles.separator, style]}>
      {LeftComponent && <View style={[styles.part, dimmed]}>{drawSlot(LeftComponent)}</View>}
      {TitleComponent && <View style={styles.part}>{drawSlot(TitleComponent)}</View>}
      <View style={[styles.right, dimmed]}>{drawSlot(RightComponent)}</View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
  },
  separator: { borderBottomWidth: 1, borderBottomColor: colors.borderLightGrey },
  part: { flexShrink: 1 },
  // A short value stays on one line beside a long title.
  right: { maxWidth: '60%', marginLeft: 'auto', alignItems: 'flex-end' },
  canceled: { opacity: 0.4 },
});
