import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Body14, Body16, type Color, type FontWeight } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Icon, type IconName } from '../icons/Icon';
import { drawSlot, type Slot } from '../slot';

export interface ArtworkLabeledProps {
  title?: string;
  icon?: IconName;
  LeftComponent?: Slot;
  RightComponent?: Slot;
  containerStyle?: StyleProp<ViewStyle>;
  override?: {
    Icon?: { color?: Color; rounded?: boolean; roundColor?: Color };
    /** A `flex` of 0 lets the row hug its text. */
    Title?: { fontWeight?: FontWeight; color?: Color; flex?: number };
  };
}

const sizes = {
  small: { Title: Body14, icon: 'medium' },
  medium: { Title: Body14, icon: 'large' },
  large: { Title: Body16, icon: 'large' },
} as const;

const artworkLabeledOf = (size: keyof typeof sizes) => (props: ArtworkLabeledProps) => {
  const { title, icon, override = {} } = props;
  const { Title, icon: iconSize } = sizes[size];
  const { color = 'primary500', rounded, roundColor = 'primary50' } = override.Icon ?? {};
  const { flex = 1, ...look } = override.Title ?? {};
  return (
    <View style={[styles.row, props.containerStyle]}>
      {drawSlot(props.LeftComponent)}
      {icon && <Icon name={icon} size={iconSize} color={color} rounded={rounded} roundColor={roundColor} />}
      <Title {...look} style={[icon && styles.afterIcon, flex ? { flex } : styles.hugging]}>
        {title}
      </Title>
      {drawSlot(props.RightComponent)}
    </View>
  );
};

/** A short fact with its icon. */
export const ArtworkLabeled = {
  Small: artworkLabeledOf('small'),
  Medium: artworkLabeledOf('medium'),
  Large: artworkLabeledOf('large'),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  afterIcon: { marginLeft: spacing.xs },
  hugging: { flexShrink: 1 },
});
