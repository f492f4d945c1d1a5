import { colors, Icon } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

/** The plan's picture, shown where a salary shows its employee's. */
export const PlanIcon = ({ size }: { size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size }]}>
    <Icon name="kavoro-direct" color="orangered500" customSize={size / 2} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.orangered50 },
});
