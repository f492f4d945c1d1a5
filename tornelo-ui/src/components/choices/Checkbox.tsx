import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, hexColor } from '../../theme/colors';
import { normalize } from '../../theme/screen';
import type { Color } from '../../theme/text';
import { Icon, type IconSize } from '../icons/Icon';

export interface CheckboxProps {
  selected?: boolean;
  /** Size of the tick. */
  size?: IconSize;
  color?: Color;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Only the mark: the row around it takes the press and carries the accessibility role. */
export const Checkbox = ({ selected = false, size = 'medium', color = 'primary', containerStyle }: CheckboxProps) => (
  <View style={[styles.box, selected ? { backgroundColor: hexColor(color) } : styles.empty, containerStyle]}>
    {selected && <Icon name="check" size={size} color="white" />}
  </View>
);

const styles = StyleSheet.create({
  box: { width: normalize(22), height: normalize(22), borderRadius: 2, alignItems: 'center', justifyContent: 'center' },
  empty: { borderWidth: 3, borderColor: colors.gray400 },
});
