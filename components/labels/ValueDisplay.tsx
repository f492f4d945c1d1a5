import { Body18, Caption, type Color } from '@tornelo/tornelo-ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface ValueDisplayProps {
  label: string;
  value?: string | null;
  labelColor?: Color;
  valueColor?: Color;
  style?: StyleProp<ViewStyle>;
}

/** A value under its caption. */
export const ValueDisplay = ({
  label,
  value,
  labelColor = 'gray600',
  valueColor = 'gray900',
  style,
}: ValueDisplayProps) => (
  <View accessible style={style}>
    <Caption color={labelColor}>{label}</Caption>
    <Body18 color={valueColor} fontWeight="medium">
      {value}
    </Body18>
  </View>
);
