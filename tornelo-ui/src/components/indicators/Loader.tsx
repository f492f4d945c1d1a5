import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { Localizer } from '../../texts/localizer';
import { colors, hexColor } from '../../theme/colors';
import type { Color } from '../../theme/text';

export interface LoaderProps {
  visible?: boolean;
  color?: Color;
  size?: 'small' | 'large';
  containerStyle?: StyleProp<ViewStyle>;
}

export const Loader = ({ visible = false, color, size = 'small', containerStyle }: LoaderProps) =>
  visible && (
    <View style={containerStyle}>
      <ActivityIndicator
        aria-label={Localizer.t('tnl.spoken.loading')}
        size={size}
        color={hexColor(color) || colors.white}
      />
    </View>
  );
