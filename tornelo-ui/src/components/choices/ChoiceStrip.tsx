import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';
import { SidewaysRow } from '../pages/SidewaysRow';
import { Selectable, type SelectableProps } from './Selectable';

export interface Choice<T> {
  label: string;
  value: T;
}

export interface ChoicesProps<T> {
  values?: Choice<T>[];
  value?: T | null;
  /** Called with the value of the pressed choice, also when it is the chosen one. */
  onChange: (value: T) => void;
}

/** One chip per choice. */
export const Chips = <T,>({
  values = [],
  value,
  onChange,
  onLayoutOf,
  ...chip
}: ChoicesProps<T> &
  Pick<SelectableProps, 'size' | 'containerStyle'> & { onLayoutOf?: (value: T) => SelectableProps['onLayout'] }) =>
  values.map((choice, index) => (
    <Selectable
      {...chip}
      key={index}
      title={choice.label}
      selected={choice.value === value}
      onLayout={onLayoutOf?.(choice.value)}
      onPress={() => onChange(choice.value)}
    />
  ));

const MOST_SIDE_BY_SIDE = 5;

interface ChoiceStripProps<T> extends ChoicesProps<T> {
  title?: string;
  scrollable?: boolean;
  size?: SelectableProps['size'];
}

const Scrolled = <T,>({ title, ...chips }: ChoiceStripProps<T>) => {
  const strip = useRef<ScrollView>(null);
  const { width } = useWindow();
  const [first] = useState(chips.value);
  /** Scrolls the chosen chip into view. */
  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    strip.current?.scrollTo({ x: Math.max(layout.x + layout.width + spacing.m - width, 0), animated: false });

  return (
    <SidewaysRow ref={strip} style={styles.scroller}>
      <View role="radiogroup" accessibilityLabel={title} style={[styles.row, styles.scrolled]}>
        <Chips
          {...chips}
          onLayoutOf={(value) => (value === first ? reveal : undefined)}
          containerStyle={{
            alignSelf: 'stretch',
            minWidth: (width - 2 * spacing.m) / MOST_SIDE_BY_SIDE,
            maxWidth: width / 1.5,
          }}
        />
      </View>
    </SidewaysRow>
  );
};

/** Chips in one row: a few share its width, more of them scroll. */
export const ChoiceStrip = <T,>({ title, scrollable = false, ...chips }: ChoiceStripProps<T>) =>
  scrollable || (chips.values?.length ?? 0) > MOST_SIDE_BY_SIDE ? (
    <Scrolled title={title} {...chips} />
  ) : (
    <View role="radiogroup" accessibilityLabel={title} style={styles.row}>
      <Chips {...chips} containerStyle={styles.sharingChip} />
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s, paddingHorizontal: spacing.m },
  // Room for the focus outline, which the scroller would cut.
  scroller: { marginVertical: -spacing.xs },
  scrolled: { paddingVertical: spacing.xs },
  // Equal widths, without padding, to leave the labels as much room as possible.
  sharingChip: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 0 },
});
