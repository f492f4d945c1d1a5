import { Body16, ButtonV2, colors, NewDivider, screen, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../services/localizer';
import { TruckSizeCalculatorModal } from './TruckSizeCalculatorModal';
import { VehicleItemSelectable } from './VehicleItemSelectable';
import type { VehicleSize } from './vehicles';

interface FlowChooseVehicleProps {
  values: { value: VehicleSize }[];
  value: string | null;
  onChange: (id: VehicleSize) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Which vehicle is needed, with a calculator for those who can't tell. */
export const FlowChooseVehicle = ({ values, value, onChange, containerStyle }: FlowChooseVehicleProps) => {
  const [isCalculating, setCalculating] = useState(false);
  const choose = (id: VehicleSize) => {
    setCalculating(false);
    onChange(id);
  };

  return (
    <View style={containerStyle}>
      <View role="radiogroup" style={styles.vehicles}>
        {values.map(({ value: id }) => (
          <VehicleItemSelectable key={id} id={id} selected={id === value} onPress={() => onChange(id)} width={WIDTH} />
        ))}
      </View>
      <View style={styles.or}>
        <NewDivider.Semi containerStyle={styles.line} />
        <Body16 color="muted" style={styles.orText}>
          {t('common.or')}
        </Body16>
      </View>
      <ButtonV2.Medium
        block
        type="secondary"
        icon="surface-small"
        title="Calculer la taille idéale du camion"
        onPress={() => setCalculating(true)}
        containerStyle={styles.button}
      />
      <TruckSizeCalculatorModal
        visible={isCalculating}
        onClose={() => setCalculating(false)}
        onSelectedTruck={choose}
      />
    </View>
  );
};

/** Two stand side by side. */
const WIDTH = (screen.width - 2 * spacing.m) / 2 - spacing.s;

const styles = StyleSheet.create({
  vehicles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  or: { alignItems: 'center', justifyContent: 'center', marginVertical: spacing.m },
  line: { position: 'absolute', left: 0, right: 0 },
  orText: { paddingHorizontal: spacing.sm, backgroundColor: colors.white },
  button: { marginHorizontal: spacing.m },
});
