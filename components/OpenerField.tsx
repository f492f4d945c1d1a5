import { Input, normalizePx, Pressable, spacing } from '@tornelo/tornelo-ui';

interface OpenerFieldProps {
  label?: string;
  /** What a screen reader calls a field without a label. */
  accessibilityLabel?: string;
  value?: string;
  placeholder?: string;
  onPress: () => void;
}

/** A field that is filled from a sheet or a page: all of it is one button. A long text takes more lines. */
export const OpenerField = ({
  label,
  accessibilityLabel = label,
  value = '',
  placeholder,
  onPress,
}: OpenerFieldProps) => (
  <Pressable onPress={onPress} accessibilityLabel={[accessibilityLabel, value].filter(Boolean).join(', ')}>
    <Input.Text
      label={label}
      value={value}
      placeholder={placeholder}
      icon="dropdown"
      editable={false}
      multiline
      pointerEvents="none"
      override={styles}
    />
  </Pressable>
);

const styles = {
  Input: { opacity: 1, height: 'auto', minHeight: normalizePx(56), paddingVertical: spacing.m },
} as const;
