import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Body16, Caption, type Color, type FontWeight } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Button } from '../buttons/Button';
import { Icon, type IconName, type IconSize } from '../icons/Icon';
import { ViewMoreText } from './ViewMoreText';

export interface LabelAndIconProps {
  icon?: IconName;
  iconSize?: IconSize;
  iconColor?: Color;
  rounded?: boolean;
  roundColor?: Color;
  title?: string;
  titleColor?: Color;
  fontWeight?: FontWeight;
  /** Anything but "medium" is the small one. */
  size?: 'medium' | (string & {});
  /** A muted word before the label. */
  prevTitle?: string;
  /** Folds the label to one line, with the two links below. */
  showMore?: boolean;
  viewMoreTitle?: string;
  viewLessTitle?: string;
  onPressLinkPress?: () => void;
  linkButtonTitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const unfoldLink = (title?: string) => (onPress: () => void) => (
  <Button type="link" title={title} titleColor="primary500" fontWeight="semibold" onPress={onPress} />
);

export const LabelAndIcon = ({
  icon,
  iconSize = 'large',
  iconColor = 'primary',
  rounded = false,
  roundColor,
  title,
  titleColor = 'body',
  fontWeight = 'regular',
  size = 'medium',
  prevTitle,
  showMore,
  viewMoreTitle,
  viewLessTitle,
  onPressLinkPress,
  linkButtonTitle,
  containerStyle,
}: LabelAndIconProps) => {
  const medium = size === 'medium';
  const Text = medium ? Body16 : Caption;
  const label = (
    <Text color={titleColor} fontWeight={fontWeight}>
      {prevTitle ? <Text color="muted">{prevTitle.trimEnd()} </Text> : null}
      {title}
    </Text>
  );
  return (
    <View style={[styles.row, containerStyle]}>
      {icon && <Icon name={icon} size={iconSize} color={iconColor} rounded={rounded} roundColor={roundColor} />}
      {title ? (
        <View style={[styles.label, icon && { marginLeft: medium ? spacing.s : spacing.xs }]}>
          {showMore ? (
            <ViewMoreText
              numberOfLines={1}
              renderViewMore={unfoldLink(viewMoreTitle)}
              renderViewLess={unfoldLink(viewLessTitle)}
            >
              {label}
            </ViewMoreText>
          ) : (
            label
          )}
        </View>
      ) : null}
      {onPressLinkPress && (
        <Button
          type="link"
          title={linkButtonTitle}
          titleColor="primary"
          fontWeight="medium"
          onPress={onPressLinkPress}
          containerStyle={styles.link}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
  link: { marginLeft: spacing.xs },
});
