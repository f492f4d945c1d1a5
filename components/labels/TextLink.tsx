import { Button, type Color } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';

interface TextLinkProps {
  title: string;
  color?: Color;
  onPress: () => void;
}

/** A text-only button, aligned with the text above it. */
export const TextLink = ({ title, color = 'primary500', onPress }: TextLinkProps) => (
  <Button type="link" title={title} titleColor={color} onPress={onPress} containerStyle={styles.link} />
);

/** A `TextLink` as the expand or collapse control of `ViewMoreText`. */
export const foldLink = (title: string) => (onPress: () => void) => <TextLink title={title} onPress={onPress} />;

// On Android a button's ground is white.
const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', backgroundColor: 'transparent' } });
