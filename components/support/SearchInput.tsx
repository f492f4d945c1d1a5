import { colors, Icon, Loader, NativeInput, normalizePx, spacing, useWindow } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

interface SearchInputProps {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  loading?: boolean;
  autoFocus?: boolean;
}

/** A search field in a grey bar. It takes the focus when it shows, unless told not to. */
export const SearchInput = ({ placeholder, loading, autoFocus = true, ...field }: SearchInputProps) => {
  const { width } = useWindow();
  return (
    <View style={[styles.bar, { width: width - 2 * MARGIN }]}>
      <Icon name="search" size="medium" color="muted" />
      <NativeInput
        role="searchbox"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        returnKeyType="search"
        {...field}
        autoFocus={autoFocus}
        style={styles.text}
      />
      <Loader visible={loading} color="body" />
    </View>
  );
};

const MARGIN = 20;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.sm,
    borderRadius: normalizePx(8),
    backgroundColor: colors.gray50,
  },
  text: { flex: 1, height: 44 },
});
