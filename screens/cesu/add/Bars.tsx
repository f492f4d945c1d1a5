import { colors, normalizePx } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

/** The five widths of each digit in "interleaved 2 of 5". */
const DIGITS = ['11331', '31113', '13113', '33111', '11313', '31311', '13311', '11133', '31131', '13131'];
const [START, STOP] = ['1111', '311'];

/** Of each pair of digits, the first gives the bars and the second the gaps between them. */
const widthsOf = (code: string) => {
  const pairs = (code.match(/\d\d/g) ?? []).map((pair) => {
    const [bars = '', gaps = ''] = [...pair].map((digit) => DIGITS[Number(digit)]);
    return [...bars].map((bar, place) => bar + gaps[place]).join('');
  });
  return [...(START + pairs.join('') + STOP)].map((width, place) => ({ place, flex: Number(width) }));
};

/** A ticket's bar code, as it is printed. */
export const Bars = ({ code }: { code: string }) => (
  <View aria-hidden style={styles.bars}>
    {widthsOf(code).map(({ place, flex }) => (
      <View key={place} style={[{ flex }, place % 2 === 0 && styles.bar]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bars: { height: normalizePx(40), flexDirection: 'row' },
  bar: { backgroundColor: colors.gray900 },
});
