import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, hexColor } from '../../theme/colors';
import { normalize, normalizePx } from '../../theme/screen';
import { Body14, type Color, Display, H4 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';
import { Icon } from '../icons/Icon';
import { drawSlot, type Slot } from '../slot';
import { fittingSize, StepButton, StepValue } from './stepperParts';

interface StepperProps {
  value: number;
  min: number;
  max: number;
  /** Shown in place of the value. */
  formattedValue?: string | number;
  onLeftPress?: () => void;
  onRightPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** What is counted, for screen readers. */
  accessibilityLabel?: string;
}

interface LargeStepperProps extends StepperProps {
  /** Explains why the value can't be lower. */
  onLeftDisabledPress?: () => void;
  description?: string;
}

const largeGap = normalize(24);
/** Wide enough for most values, so that the buttons don't move under the finger. */
const largeWidth = normalize(136);
const DIGIT_WIDTH = 0.6;

const Large = ({
  value,
  min,
  max,
  formattedValue,
  onLeftPress,
  onRightPress,
  onLeftDisabledPress = () => {},
  description,
  containerStyle,
  accessibilityLabel,
}: LargeStepperProps) => {
  const text = String(formattedValue || value);
  /** The width between the buttons, for a stepper as wide as the page. */
  const room = useWindow().width - 2 * (normalizePx(54) + largeGap + spacing.m);
  const isLowest = value <= min;
  return (
    <View style={[styles.large, containerStyle]}>
      <View style={styles.row}>
        <StepButton
          size="xlarge"
          icon="minus"
          subject={accessibilityLabel}
          onPress={isLowest ? onLeftDisabledPress : onLeftPress}
          containerStyle={isLowest && styles.faded}
        />
        <StepValue
          Size={Display}
          value={text}
          style={[
            styles.largeValue,
            {
              minWidth: Math.min(largeWidth, Math.max(room, 0)),
              fontSize: Math.min(normalize(48), room / (text.length * DIGIT_WIDTH)),
            },
          ]}
        />
        <StepButton
          size="xlarge"
          icon="plus"
          subject={accessibilityLabel}
          onPress={onRightPress}
          disabled={value >= max}
        />
      </View>
      {description ? (
        <Body14 color="muted" textAlign="center">
          {description}
        </Body14>
      ) : null}
    </View>
  );
};

const mediumWidth = normalizePx(70);

const Medium = ({
  value,
  min,
  max,
  formattedValue,
  onLeftPress,
  onRightPress,
  containerStyle,
  accessibilityLabel,
}: StepperProps) => {
  const text = String(formattedValue || value);
  return (
    <View style={[styles.row, containerStyle]}>
      <StepButton icon="minus" subject={accessibilityLabel} onPress={onLeftPress} disabled={value <= min} />
      <StepValue Size={H4} value={text} style={[styles.mediumValue, { fontSize: fittingSize(text, mediumWidth) }]} />
      <StepButton icon="plus" subject={accessibilityLabel} onPress={onRightPress} disabled={value >= max} />
    </View>
  );
};

interface TimelineStep {
  RightComponent: Slot;
  override?: { RoundStep?: { backgroundColor?: Color } };
}

interface VerticalProps {
  steps: TimelineStep[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** A timeline: each step's dot is joined to its neighbours. */
const Vertical = ({ steps, containerStyle }: VerticalProps) => (
  <View style={containerStyle}>
    {steps.map(({ RightComponent, override }, index) => {
      const color = override?.RoundStep?.backgroundColor ?? 'primary500';
      const line = (isHidden: boolean) => (
        <View style={[styles.line, { backgroundColor: isHidden ? colors.transparent : hexColor(color) }]} />
      );
      return (
        <View key={index} style={styles.step}>
          <View style={styles.track}>
            {line(index === 0)}
            <Icon name="circle" size="xlarge" color={color} style={styles.dot} />
            {line(index === steps.length - 1)}
          </View>
          <View style={styles.stepContent}>{drawSlot(RightComponent)}</View>
        </View>
      );
    })}
  </View>
);

export const Stepper = { Large, Medium, Vertical };

const styles = StyleSheet.create({
  large: { alignSelf: 'stretch', gap: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
  largeValue: { marginHorizontal: largeGap, flexShrink: 1 },
  mediumValue: { width: mediumWidth, marginHorizontal: spacing.xs },
  step: { flexDirection: 'row', alignItems: 'center' },
  track: { alignSelf: 'stretch', alignItems: 'center', marginLeft: spacing.m },
  // As high as the drawing, so that the lines reach it.
  dot: { lineHeight: normalizePx(19) },
  line: { flex: 1, width: 2 },
  stepContent: { flex: 1 },
});
