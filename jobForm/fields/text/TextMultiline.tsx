import { Input, spacing } from '@tornelo/tornelo-ui';

interface TextMultilineProps {
  title?: string;
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
  maxLength?: number;
}

export const TextMultiline = ({ title, ...field }: TextMultilineProps) => (
  <Input.Multiline
    {...field}
    label={title}
    containerStyle={{ marginBottom: spacing.m, paddingHorizontal: spacing.m }}
  />
);
