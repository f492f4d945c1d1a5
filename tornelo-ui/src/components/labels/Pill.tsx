import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hexColor } from '../../theme/colors';
import { normalize } from '../../theme/screen';
import { Body16, type Color } from '../../theme/text';
import { spacing } from '../../theme/theme';

export interface PillProps {
  title?: string;
  color?: Color;
  backgroundColor?: Color;
  containerStyle?: StyleProp<ViewStyle>;
}

export const Pill = ({ title, color, backgroundColor, containerStyle }: PillProps) => (
  <View style={[styles.pill, { backgroundColor: hexColor(backgroundColor) }, containerStyle]}>
    <Body16 fontWeight="medium" color={color}>
      {title}
    </Body16>
  </View>
);

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: 50, paddingHorizontal: normalize(12), paddingVertical: spacing.xs },
});
