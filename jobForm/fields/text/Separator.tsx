import { Divider, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export const Separator = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[{ marginVertical: spacing.m }, containerStyle]}>
    <Divider />
  </View>
);
