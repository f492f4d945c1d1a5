import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Body16, type Color } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { ListCheckbox } from '../rows/ListCheckbox';
import type { Choice } from './ChoiceStrip';

interface MultipleCheckboxSelectorProps<T> {
  values: (Choice<T> & { subtitle?: string })[];
  /** The chosen ones. */
  value: T[];
  /** Called with the pressed choice: the caller adds it to its list or takes it out. */
  onChange: (value: T) => void;
  title?: string;
  titleColor?: Color;
  nbSelectedValues?: number;
  /** Says how many are chosen; hidden while none is. */
  nbSelectedLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Rows of which several can be chosen. */
export const MultipleCheckboxSelector = <T,>({
  values,
  value,
  onChange,
  title,
  titleColor = 'muted',
  nbSelectedValues = 0,
  nbSelectedLabel,
  containerStyle,
}: MultipleCheckboxSelectorProps<T>) => (
  <View role="group" accessibilityLabel={title} style={containerStyle}>
    <View style={styles.caption}>
      <Body16 color={titleColor} style={styles.title}>
        {title}
      </Body16>
      {nbSelectedValues > 0 && (
        <Body16 color="primary" fontWeight="medium">
          {nbSelectedLabel}
        </Body16>
      )}
    </View>
    {values.map((choice, index) => (
      <ListCheckbox
        key={index}
        title={choice.label}
        subtitle={choice.subtitle}
        showSeparator
        selected={value.includes(choice.value)}
        onChange={() => onChange(choice.value)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', gap: spacing.s, paddingHorizontal: spacing.m },
  title: { flex: 1 },
});
