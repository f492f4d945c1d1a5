import { StyleSheet } from 'react-native';
import { NativeInput, type NativeInputProps } from './NativeInput';

/** The text field of a message: it grows with its lines up to `maxHeight`, then scrolls. */
export const GrowingInput = ({ style, ...field }: NativeInputProps) => (
  <NativeInput accessibilityLabel={field.placeholder} {...field} multiline style={[styles.field, style]} />
);

const styles = StyleSheet.create({
  field: { flex: 1, height: 'auto', textAlignVertical: 'center' },
});
