import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Body16 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Chips, ChoiceStrip, type ChoicesProps } from './ChoiceStrip';

interface SelectableBlockProps<T> extends ChoicesProps<T> {
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const Title = ({ title }: { title?: string }) => (title ? <Body16 style={styles.title}>{title}</Body16> : null);

const Horizontal = <T,>({ containerStyle, ...strip }: SelectableBlockProps<T> & { scrollable?: boolean }) => (
  <View style={containerStyle}>
    <Title title={strip.title} />
    <ChoiceStrip {...strip} />
  </View>
);

const Vertical = <T,>({ title, containerStyle, ...chips }: SelectableBlockProps<T>) => (
  <View style={containerStyle}>
    <Title title={title} />
    {chips.values && (
      <View role="radiogroup" accessibilityLabel={title} style={styles.rows}>
        <Chips {...chips} />
      </View>
    )}
  </View>
);

/** A question that is answered with one of several chips. */
export const SelectableBlock = { Horizontal, Vertical };

const styles = StyleSheet.create({
  title: { marginHorizontal: spacing.m, marginBottom: spacing.s },
  rows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.s,
  },
});
