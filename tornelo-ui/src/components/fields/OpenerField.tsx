import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalize } from '../../theme/screen';
import { Body16 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Pressable } from '../buttons/Pressable';
import { Icon } from '../icons/Icon';
import { fieldStyles, type InputProps } from './InputCommon';

interface OpenerFieldProps extends Pick<InputProps, 'value' | 'label' | 'placeholder' | 'icon' | 'error' | 'testID'> {
  ref?: Ref<View>;
  onPress: () => void;
  /** What a screen reader calls a field without a label. */
  accessibilityLabel?: string;
}

/** A button that looks like a field and is filled from a sheet or a page. A long text takes more lines. */
export const OpenerField = ({
  ref,
  onPress,
  value,
  label,
  placeholder,
  error,
  accessibilityLabel = label,
  icon = 'dropdown',
  testID,
}: OpenerFieldProps) => (
  <View>
    {label ? (
      <Body16 aria-hidden style={fieldStyles.label}>
        {label}
      </Body16>
    ) : null}
    <Pressable
      ref={ref}
      onPress={onPress}
      accessibilityLabel={[accessibilityLabel, value].filter(Boolean).join(', ')}
      testID={testID}
      containerStyle={[fieldStyles.field, styles.box, error ? fieldStyles.wrong : null]}
    >
      <Body16 color={value ? 'body' : 'gray600'} style={styles.text}>
        {value || placeholder}
      </Body16>
      <Icon name={icon} size="large" color="body" />
    </Pressable>
    {error ? (
      <Body16 color="danger500" role="alert" style={fieldStyles.below}>
        {error}
      </Body16>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  box: {
    height: 'auto',
    minHeight: normalize(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    // The same spacing as a text field with its focus ring.
    marginVertical: spacing.xs,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.m,
  },
  text: { flex: 1 },
});
