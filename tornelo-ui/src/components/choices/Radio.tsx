import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors';
import { normalize } from '../../theme/screen';

export interface RadioProps {
  selected?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Only the mark: the row around it takes the press and carries the accessibility role. */
export const Radio = ({ selected = false, containerStyle }: RadioProps) => (
  <View style={[styles.circle, selected && styles.selected, containerStyle]}>
    {selected && <View style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: normalize(24),
    height: normalize(24),
    borderRadius: normalize(12),
    borderWidth: 3,
    borderColor: colors.gray400,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: colors.primary500 },
  dot: { width: normalize(14), height: normalize(14), borderRadius: normalize(7), backgroundColor: colors.primary },
});
