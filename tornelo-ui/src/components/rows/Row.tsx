import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { innerOutline } from '../../theme/outline';
import { normalize } from '../../theme/screen';
import { spacing } from '../../theme/theme';
import { Pressable, type PressableProps } from '../buttons/Pressable';
import { drawSlot, type Slot } from '../slot';

export interface RowProps extends Omit<PressableProps, 'children' | 'size'> {
  LeftComponent?: Slot;
  TopComponent?: Slot;
  TitleComponent?: Slot;
  SubtitleComponent?: Slot;
  BottomComponent?: Slot;
  RightComponent?: Slot;
  /** Where the right side has no room beside the texts it goes below them: for controls, which can't shrink. */
  wraps?: boolean;
  override?: { TitleContainer?: StyleProp<ViewStyle>; Container?: StyleProp<ViewStyle> };
}

/** The frame of every list row: something at the left, texts in the middle, something at the right. */
export const Row = ({
  LeftComponent,
  TopComponent,
  TitleComponent,
  SubtitleComponent,
  BottomComponent,
  RightComponent,
  wraps,
  containerStyle,
  override,
  ...area
}: RowProps) => {
  const left = (
    <>
      {drawSlot(LeftComponent)}
      <View style={[styles.column, LeftComponent && styles.afterLeft, override?.TitleContainer]}>
        {drawSlot(TopComponent)}
        <View style={[styles.texts, override?.Container]}>
          {drawSlot(TitleComponent)}
          {drawSlot(SubtitleComponent)}
        </View>
        {drawSlot(BottomComponent)}
      </View>
    </>
  );
  return (
    <Pressable {...area} containerStyle={[styles.row, innerOutline, wraps && styles.wrapping, containerStyle]}>
      {wraps ? <View style={[styles.together, { minWidth: LeftComponent ? 140 : 100 }]}>{left}</View> : left}
      {RightComponent && <View style={styles.right}>{drawSlot(RightComponent)}</View>}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    minHeight: normalize(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  together: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, minWidth: 100, alignItems: 'flex-start', gap: spacing.xs },
  afterLeft: { marginLeft: spacing.m },
  texts: { alignSelf: 'stretch', alignItems: 'flex-start' },
  right: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s, marginLeft: spacing.s },
});
