import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ColorName, hexColor } from '../../theme/colors';
import { Body16 } from '../../theme/text';
import { radius, spacing } from '../../theme/theme';
import { Button } from '../buttons/Button';
import type { IconName } from '../icons/Icon';

/** A colour that comes in shades. */
type Hue = { [Name in ColorName]: Name extends `${infer Base}500` ? Base : never }[ColorName];

interface SupportRatingProps {
  title?: string;
  /** Takes the question's place once it is answered. */
  successTitle?: string;
  leftButtonTitle?: string;
  leftButtonIcon?: IconName;
  rightButtonTitle?: string;
  rightButtonIcon?: IconName;
  onLeftButtonPress: () => void;
  onRightButtonPress: () => void;
  backgroundColor?: Hue;
  /** White buttons on a darker ground. */
  strong?: boolean;
}

/** Asks a yes/no question once, then thanks. */
export const SupportRating = ({
  title,
  successTitle,
  leftButtonTitle,
  leftButtonIcon = 'thumb-down-solid',
  rightButtonTitle,
  rightButtonIcon = 'thumb-up-solid',
  onLeftButtonPress,
  onRightButtonPress,
  backgroundColor = 'primary',
  strong = false,
}: SupportRatingProps) => {
  const [isAnswered, setAnswered] = useState(false);
  const ground = `${backgroundColor}${strong ? 100 : 50}`;

  const answer = (buttonTitle: string | undefined, icon: IconName, onPress: () => void) => (
    <Button
      size="xsmall"
      radius={30}
      title={buttonTitle}
      icon={icon}
      color={strong ? 'white' : ground}
      titleColor={`${backgroundColor}500`}
      onPress={() => {
        setAnswered(true);
        onPress();
      }}
    />
  );

  return (
    <View style={[styles.box, { backgroundColor: hexColor(ground) }]}>
      <Body16 color={strong ? 'gray700' : 'gray600'} aria-live="polite">
        {isAnswered ? successTitle : title}
      </Body16>
      {!isAnswered && (
        <View style={[styles.answers, strong && styles.apart]}>
          {answer(leftButtonTitle, leftButtonIcon, onLeftButtonPress)}
          {answer(rightButtonTitle, rightButtonIcon, onRightButtonPress)}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', marginHorizontal: spacing.m, padding: spacing.m, borderRadius: radius.medium },
  // The buttons have the box's background, so their icons, not their edges, line up with the question.
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s, marginLeft: -spacing.s },
  apart: { rowGap: spacing.s, marginLeft: 0, marginTop: spacing.sm },
});
