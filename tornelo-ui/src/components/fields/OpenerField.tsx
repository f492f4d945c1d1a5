import { StyleSheet } from 'react-native';
import { normalize } from '../../theme/screen';
import { radius, spacing } from '../../theme/theme';
import { Pressable } from '../buttons/Pressable';
import { Input } from './Input';
import type { InputProps } from './InputCommon';

interface OpenerFieldProps extends Pick<InputProps, 'value' | 'label' | 'placeholder' | 'icon' | 'error' | 'testID'> {
  onPress: () => void;
  /** What a screen reader calls a field without a label. */
  accessibilityLabel?: string;
}

/** A field that is filled from a sheet or a page: all of it is one button. A long text takes more lines. */
export const OpenerField = ({
  onPress,
  value = '',
  accessibilityLabel,
  icon = 'dropdown',
  testID,
  ...field
}: OpenerFieldProps) => (
  <Pressable
    onPress={onPress}
    accessibilityLabel={[accessibilityLabel ?? field.label, value].filter(Boolean).join(', ')}
    testID={testID}
    containerStyle={styles.area}
  >
    <Input.Text
      {...field}
      value={value}
      icon={icon}
      editable={false}
      multiline
      pointerEvents="none"
      override={fullStrength}
    />
  </Pressable>
);

const fullStrength = {
  Input: { opacity: 1, height: 'auto', minHeight: normalize(56), paddingVertical: spacing.m },
} as const;

const styles = StyleSheet.create({ area: { borderRadius: radius.small } });
