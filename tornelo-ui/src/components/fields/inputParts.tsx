import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../../theme/colors';
import { normalizePx } from '../../theme/screen';
import { radius, spacing } from '../../theme/theme';
import { NativeInput, type NativeInputProps } from './NativeInput';

/** The parts of a first-generation field, from the outside in. */
export const InputContainer = ({ disabled, style, ...rest }: ViewProps & { disabled?: boolean }) => (
  <View {...rest} style={[styles.container, disabled && styles.disabled, style]} />
);

export const LabelWrapper = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.label, style]} />;

interface InputWrapperProps extends ViewProps {
  isFocused?: boolean;
  alreadyFocus?: boolean;
  error?: string;
}

export const InputWrapper = ({ isFocused, alreadyFocus, error, style, ...rest }: InputWrapperProps) => {
  const borderColor = isFocused ? colors.primary500 : error && alreadyFocus ? colors.danger : colors.gray50;
  return <View {...rest} style={[styles.row, { borderColor }, style]} />;
};

export const Input = ({ style, ...rest }: NativeInputProps) => <NativeInput {...rest} style={[styles.field, style]} />;

export const IconWrapper = View;

export const ErrorWrapper = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.error, style]} />;

const styles = StyleSheet.create({
  container: { marginBottom: spacing.s },
  disabled: { opacity: 0.5 },
  label: { marginBottom: spacing.xs },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: normalizePx(56) - 4,
    borderWidth: 2,
    borderRadius: radius.small,
    backgroundColor: colors.gray50,
  },
  field: { flex: 1, paddingVertical: spacing.sm, paddingHorizontal: normalizePx(spacing.m) },
  error: { marginTop: spacing.xs },
});
