import { StyleSheet, View } from 'react-native';
import { RoundButton, type RoundButtonProps } from '../controls/RoundButton';
import { spokenName } from '../texts/spokenName';
import { normalize } from '../theme/screen';
import { Body16, H3 } from '../theme/text';
import { spacing } from '../theme/theme';
import { ListCommon, type ListRowProps, SubtitleLine } from './ListCommon';

export interface ListStepperProps extends Omit<ListRowProps, 'LeftComponent'> {
  displayValue: string | number;
  onLeftPress?: () => void;
  onRightPress?: () => void;
  leftDisabled?: boolean;
  rightDisabled?: boolean;
  /** Stands under the buttons. */
  stepperSubtitle?: string;
}

const valueWidth = normalize(62);

/** Long values shrink to fit their box, down to a size that can be read. */
const fittingSize = (value: string) =>
  Math.min(Math.max(Math.sqrt((valueWidth * normalize(25)) / value.length), 12), normalize(17));

export const ListStepper = ({
  title,
  subtitle,
  showSeparator,
  displayValue,
  onLeftPress,
  onRightPress,
  leftDisabled,
  rightDisabled,
  stepperSubtitle,
}: ListStepperProps) => {
  const value = String(displayValue);
  const step = (icon: 'minus' | 'plus', onPress?: () => void, disabled?: boolean) => (
    <RoundButton
      {...stepButton}
      icon={icon}
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={spoken(icon, title)}
    />
  );
  return (
    <ListCommon
      showSeparator={showSeparator}
      TitleComponent={<Body16 fontWeight={subtitle ? 'medium' : 'regular'}>{title}</Body16>}
      SubtitleComponent={<SubtitleLine>{subtitle}</SubtitleLine>}
      RightComponent={
        <View>
          <View style={styles.stepper}>
            {step('minus', onLeftPress, leftDisabled)}
            <H3
              fontWeight="semibold"
              textAlign="center"
              numberOfLines={1}
              aria-live="polite"
              style={[styles.value, { fontSize: fittingSize(value) }]}
            >
              {value}
            </H3>
            {step('plus', onRightPress, rightDisabled)}
          </View>
          <SubtitleLine textAlign="center">{stepperSubtitle}</SubtitleLine>
        </View>
      }
    />
  );
};

const stepButton: Partial<RoundButtonProps> = { size: 'medium', backgroundColor: 'primary500', iconColor: 'white' };

/** Several steppers stand on one page: the button says what it changes. */
const spoken = (icon: 'minus' | 'plus', title = '') => [spokenName(icon), title].filter(Boolean).join(' ');

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  value: { minWidth: valueWidth, paddingHorizontal: spacing.xs },
});
