import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ListRadio } from '../rows/ListRadio';
import { Body16 } from '../theme/text';
import { spacing } from '../theme/theme';
import type { Choice } from './ChoiceStrip';

interface MultipleRadioSelectorProps<T> {
  values: (Choice<T> & { subtitle?: string })[];
  value?: T;
  onChange: (value: T) => void;
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Rows of which one is chosen. */
export const MultipleRadioSelector = <T,>({
  values,
  value,
  onChange,
  title,
  containerStyle,
}: MultipleRadioSelectorProps<T>) => (
  <View role="radiogroup" accessibilityLabel={title} style={containerStyle}>
    <Body16 color="muted" style={{ marginHorizontal: spacing.m }}>
      {title}
    </Body16>
    {values.map((choice, index) => (
      <ListRadio
        key={index}
        title={choice.label}
        subtitle={choice.subtitle}
        showSeparator
        selected={choice.value === value}
        onChange={() => onChange(choice.value)}
      />
    ))}
  </View>
);
