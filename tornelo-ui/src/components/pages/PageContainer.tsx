import { View, type ViewProps } from 'react-native';
import { colors } from '../../theme/colors';

/** The white box that fills a screen. */
export const PageContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[{ flex: 1, backgroundColor: colors.white }, style]} />
);
