import { ButtonV2, spacing, useWindow } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrSeparator } from '../../../fields/text/OrSeparator';
import type { VehicleSize } from '../estimate/vehicles';
import { TruckSizeCalculatorModal } from './TruckSizeCalculatorModal';
import { VehicleItemSelectable } from './VehicleItemSelectable';

interface FlowChooseVehicleProps {
  values: { value: VehicleSize }[];
  value: string | null;
  onChange: (id: VehicleSize) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Which vehicle is needed, with a calculator for those who can't tell. */
export const FlowChooseVehicle = ({ values, value, onChange, containerStyle }: FlowChooseVehicleProps) => {
  const [isCalculating, setCalculating] = useState(false);
  // Two stand side by side.
  const width = (useWindow().width - 2 * spacing.m) / 2 - spacing.s;
  const choose = (id: VehicleSize) => {
    setCalculating(false);
    onChange(id);
  };

  return (
    <View style={containerStyle}>
      <View role="radiogroup" style={styles.vehicles}>
        {values.map(({ value: id }) => (
          <VehicleItemSelectable key={id} id={id} selected={id === value} onPress={() => onChange(id)} width={width} />
        ))}
      </View>
      <OrSeparator />
      <ButtonV2.Medium
        block
        type="secondary"
        icon="surface-small"
        title="Calculer la taille idéale du camion"
        onPress={() => setCalculating(true)}
        // Small phones need the room for the title.
        override={{ Container: { paddingHorizontal: spacing.xs } }}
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

const styles = StyleSheet.create({
  vehicles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  button: { marginHorizontal: spacing.m },
});
