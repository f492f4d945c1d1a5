import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  RemovalFurnitureQuantityLarge,
  type RemovalFurnitureQuantityLargeProps,
} from './RemovalFurnitureQuantityLarge';

export interface PicturedChoice {
  value: number;
  label: string;
  subtitle: string;
  id: RemovalFurnitureQuantityLargeProps['id'];
}

interface FormFurnitureQuantityProps {
  values: PicturedChoice[];
  value: number | null;
  onChange: (value: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A question that is answered with one of several pictures. */
export const FormFurnitureQuantity = ({ values, value, onChange, containerStyle }: FormFurnitureQuantityProps) => (
  <View role="radiogroup" style={containerStyle}>
    {values.map((choice) => (
      <RemovalFurnitureQuantityLarge
        key={choice.id}
        id={choice.id}
        title={choice.label}
        subtitle={choice.subtitle}
        selected={choice.value === value}
        onPress={() => onChange(choice.value)}
      />
    ))}
  </View>
);
