import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { VEHICLES_LOGOS } from '../../../../components/jobber/vehicleLogos';
import { t } from '../../../../services/localizer';
import { SelectableItem } from '../../../fields/choices/SelectableItem';
import type { VehicleSize } from '../estimate/vehicles';

interface VehicleItemSelectableProps {
  id: VehicleSize;
  selected: boolean;
  onPress: () => void;
  width: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export const VehicleItemSelectable = ({ id, ...item }: VehicleItemSelectableProps) => (
  <SelectableItem
    {...item}
    height={0.75 * item.width}
    title={t(`vehicles.${id}.name`)}
    subtitle={t(`vehicles.${id}.description`)}
    Content={<Image source={VEHICLES_LOGOS[id]} resizeMode="contain" style={styles.picture} />}
  />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
