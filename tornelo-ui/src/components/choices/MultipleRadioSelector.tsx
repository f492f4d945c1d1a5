import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Body16, type Color } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { ListRadio } from '../rows/ListRadio';
import type { Choice } from './ChoiceStrip';

interface MultipleRadioSelectorProps<T> {
  values: (Choice<T> & { subtitle?: string })[];
  value?: T | null;
  onChange: (value: T) => void;
  title?: string;
  titleColor?: Color;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Rows of which one is chosen. */
export const MultipleRadioSelector = <T,>({
  values,
  value,
  onChange,
  title,
  titleColor = 'muted',
  containerStyle,
}: MultipleRadioSelectorProps<T>) => (
  <View role="radiogroup" accessibilityLabel={title} style={containerStyle}>
    {title ? (
      <Body16 color={titleColor} style={{ marginHorizontal: spacing.m }}>
        {title}
      </Body16>
    ) : null}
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
