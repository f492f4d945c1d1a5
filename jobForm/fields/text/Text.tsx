import { Caption, Input, spacing } from '@tornelo/tornelo-ui';
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';

interface TextProps {
  title?: string;
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
  maxLength?: number;
  /** Counts the characters under the field. */
  showMaxLength?: boolean;
  canClearText?: boolean;
  keyboardType?: KeyboardTypeOptions;
  description?: string;
}

export const Text = ({ title, showMaxLength, ...field }: TextProps) => (
  <View style={styles.block}>
    <Input.Text
      {...field}
      label={title}
      autoCapitalize={field.keyboardType === 'email-address' ? 'none' : 'sentences'}
    />
    {showMaxLength && (
      <Caption color="gray600" textAlign="right">
        {`${field.value.length}/${field.maxLength}`}
      </Caption>
    )}
  </View>
);

const styles = StyleSheet.create({ block: { marginBottom: spacing.m, paddingHorizontal: spacing.m } });
