import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Body16 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { ChoiceStrip, type ChoicesProps } from './ChoiceStrip';
import type { SelectableProps } from './Selectable';

interface MultipleSelectableBlockProps<T> extends ChoicesProps<T> {
  title?: string;
  scrollable?: boolean;
  override?: { Selectable?: Pick<SelectableProps, 'size'> };
  containerStyle?: StyleProp<ViewStyle>;
}

/** The first-generation strip of chips. */
export const MultipleSelectableBlock = <T,>({
  override,
  containerStyle,
  ...strip
}: MultipleSelectableBlockProps<T>) => (
  <View style={containerStyle}>
    {strip.title ? (
      <Body16 color="muted" style={{ marginHorizontal: spacing.m, marginBottom: spacing.xs }}>
        {strip.title}
      </Body16>
    ) : null}
    <ChoiceStrip {...strip} size={override?.Selectable?.size ?? 'small'} />
  </View>
);
