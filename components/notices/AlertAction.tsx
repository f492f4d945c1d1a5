import { Body14, Body16, Button, colors, type IconName, radius, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface AlertActionProps {
  title: string;
  subtitle?: string;
  buttonTitle: string;
  buttonIcon?: IconName;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A grey notice with one thing to do about it. */
export const AlertAction = ({
  title,
  subtitle,
  buttonTitle,
  buttonIcon,
  onPress,
  containerStyle,
}: AlertActionProps) => (
  <View style={[styles.box, containerStyle]}>
    <Body16 fontWeight="medium">{title}</Body16>
    {subtitle ? <Body14 color="muted">{subtitle}</Body14> : null}
    <Button
      size="small"
      radius={30}
      color="white"
      title={buttonTitle}
      titleColor="primary500"
      fontWeight="semibold"
      icon={buttonIcon}
      onPress={onPress}
      containerStyle={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', padding: spacing.m, borderRadius: radius.medium, backgroundColor: colors.gray50 },
  button: { marginTop: spacing.sm },
});
