import { colors, Icon } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

/** Stands for the plan where a salary has its employee's picture. */
export const PlanIcon = ({ size }: { size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size }]}>
    <Icon name="kavoro-direct" color="orangered500" customSize={size / 2} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.orangered50 },
});
