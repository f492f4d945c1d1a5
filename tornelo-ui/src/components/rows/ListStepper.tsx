import { StyleSheet, View } from 'react-native';
import { normalize } from '../../theme/screen';
import { Body16, H3 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { fittingSize, StepButton, StepValue } from '../amounts/stepperParts';
import { ListCommon, type ListRowProps, SubtitleLine } from './ListCommon';

export interface ListStepperProps extends Omit<ListRowProps, 'LeftComponent'> {
  displayValue: string | number;
  onLeftPress?: () => void;
  onRightPress?: () => void;
  leftDisabled?: boolean;
  rightDisabled?: boolean;
  /** Shown under the buttons. */
  stepperSubtitle?: string;
}

const valueWidth = normalize(62);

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
  return (
    <ListCommon
      wraps
      showSeparator={showSeparator}
      TitleComponent={<Body16 fontWeight={subtitle ? 'medium' : 'regular'}>{title}</Body16>}
      SubtitleComponent={<SubtitleLine>{subtitle}</SubtitleLine>}
      RightComponent={
        <View>
          <View style={styles.stepper}>
            <StepButton icon="minus" subject={title} onPress={onLeftPress} disabled={leftDisabled} />
            <StepValue Size={H3} value={value} style={[styles.value, { fontSize: fittingSize(value, valueWidth) }]} />
            <StepButton icon="plus" subject={title} onPress={onRightPress} disabled={rightDisabled} />
          </View>
          <SubtitleLine textAlign="center">{stepperSubtitle}</SubtitleLine>
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  value: { minWidth: valueWidth, paddingHorizontal: spacing.xs },
});
