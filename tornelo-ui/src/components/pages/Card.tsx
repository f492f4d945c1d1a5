import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors';
import { radius, spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';

export interface CardProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  override?: { Container?: StyleProp<ViewStyle> };
  noShadow?: boolean;
}

/** A white box with round corners. Border and shadow come from `noShadow` alone. */
export const Card = ({ children, containerStyle, override, noShadow }: CardProps) => {
  const width = useWindow().width - 2 * spacing.m;
  return (
    <View style={[styles.card, { width }, containerStyle, noShadow ? styles.flat : styles.raised]}>
      <View style={[styles.content, override?.Container]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: radius.ml,
    borderColor: colors.gray100,
    backgroundColor: colors.white,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
  },
  raised: { borderWidth: 1, shadowOpacity: 0.08, elevation: 2 },
  flat: { borderWidth: 0, shadowOpacity: 0, elevation: 0 },
  content: { flexGrow: 1, borderRadius: radius.ml, overflow: 'hidden' },
});
