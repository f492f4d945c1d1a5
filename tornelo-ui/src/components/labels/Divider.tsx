import { type DimensionValue, View } from 'react-native';
import { colors } from '../../theme/colors';

interface DividerProps {
  size?: 'large' | 'medium' | 'small';
  customWidth?: DimensionValue;
}

const heights = { large: 6, medium: 4, small: 1 };

/** A grey bar across the page. */
export const Divider = ({ size = 'large', customWidth }: DividerProps) => (
  <View
    style={{
      alignSelf: 'center',
      width: customWidth ?? '100%',
      height: heights[size] ?? heights.medium,
      backgroundColor: colors.gray50,
    }}
  />
);
