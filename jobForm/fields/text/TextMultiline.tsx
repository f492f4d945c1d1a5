import { Input, spacing } from '@tornelo/tornelo-ui';

interface TextMultilineProps {
  title?: string;
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
  maxLength?: number;
}

/** A multi-line text field. */
export const TextMultiline = ({ title, ...field }: TextMultilineProps) => (
  <Input.Multiline
    {...field}
    label={title}
    containerStyle={{ marginBottom: spacing.m, paddingHorizontal: spacing.m }}
  />
);
