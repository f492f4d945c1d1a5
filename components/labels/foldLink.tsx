import { Button, type Color } from '@tornelo/tornelo-ui';

/** Draws the link under a folded text, for `ViewMoreText` and its like. */
export const foldLink =
  (title: string, color: Color = 'primary500') =>
  (onPress: () => void) => (
    <Button
      type="link"
      title={title}
      titleColor={color}
      onPress={onPress}
      containerStyle={{ alignSelf: 'flex-start' }}
    />
  );
