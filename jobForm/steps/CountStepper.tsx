import { Stepper, spacing } from '@tornelo/tornelo-ui';

interface CountStepperProps {
  value: number;
  min: number;
  max: number;
  by?: number;
  onChange: (value: number) => void;
  formattedValue?: string | number;
  /** What is counted, for screen readers. */
  label: string;
}

/** A question's large stepper. A saved answer outside its bounds is kept, and can only move towards them. */
export const CountStepper = ({ value, min, max, by = 1, onChange, formattedValue, label }: CountStepperProps) => (
  <Stepper.Large
    value={value}
    min={Math.min(min, value)}
    max={Math.max(max, value)}
    formattedValue={formattedValue}
    onLeftPress={() => onChange(Math.max(value - by, min))}
    onRightPress={() => onChange(Math.min(value + by, max))}
    accessibilityLabel={label}
    containerStyle={{ marginTop: spacing.s }}
  />
);
