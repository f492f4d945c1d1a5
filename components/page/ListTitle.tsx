import { drawSlot, type Slot } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ListTitleProps {
  /** Takes the width that the right part leaves. */
  LeftComponent?: Slot;
  RightComponent?: Slot;
  containerStyle?: StyleProp<ViewStyle>;
}

export const ListTitle = ({ LeftComponent, RightComponent, containerStyle }: ListTitleProps) => (
  <View style={[styles.row, containerStyle]}>
    <View style={styles.left}>{drawSlot(LeftComponent)}</View>
    {drawSlot(RightComponent)}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { flex: 1 },
});
