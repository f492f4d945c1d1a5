import { StyleSheet, View } from 'react-native';
import { Localizer } from '../../texts/localizer';
import { colors } from '../../theme/colors';
import { radius, spacing } from '../../theme/theme';
import type { DateWheelsProps } from './DateWheels';
import { WHEEL_ITEM, Wheel } from './Wheel';

const FIRST_YEAR = 1900;

const count = (length: number, first: number) => Array.from({ length }, (_, index) => String(first + index));
const days = count(31, 1);

/** Clamps the day to the month's length, and the date to the latest one allowed. */
const dayOf = (year: number, month: number, day: number, latest: Date) => {
  const lastOfMonth = new Date(year, month + 1, 0).getDate();
  const chosen = new Date(year, month, Math.min(day, lastOfMonth));
  return chosen > latest ? latest : chosen;
};

export const DateWheels = ({ value, latest, locale, onChange }: DateWheelsProps) => {
  const [year, month, day] = [value.getFullYear(), value.getMonth(), value.getDate()];
  const isLatestYear = year === latest.getFullYear();
  const isLatestMonth = isLatestYear && month === latest.getMonth();
  const months = days
    .slice(0, 12)
    .map((_, index) => new Date(2000, index, 1).toLocaleDateString(locale, { month: 'long' }));

  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      <Wheel
        label={Localizer.t('tnl.spoken.day')}
        items={days}
        last={(isLatestMonth ? latest : new Date(year, month + 1, 0)).getDate() - 1}
        index={day - 1}
        onChange={(index) => onChange(dayOf(year, month, index + 1, latest))}
      />
      <Wheel
        label={Localizer.t('tnl.spoken.month')}
        items={months}
        last={isLatestYear ? latest.getMonth() : 11}
        index={month}
        onChange={(index) => onChange(dayOf(year, index, day, latest))}
        style={styles.month}
      />
      <Wheel
        label={Localizer.t('tnl.spoken.year')}
        items={count(latest.getFullYear() - FIRST_YEAR + 1, FIRST_YEAR)}
        index={year - FIRST_YEAR}
        onChange={(index) => onChange(dayOf(FIRST_YEAR + index, month, day, latest))}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: spacing.m, gap: spacing.s },
  band: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    height: WHEEL_ITEM,
    marginTop: -WHEEL_ITEM / 2,
    borderRadius: radius.small,
    backgroundColor: colors.gray50,
  },
  month: { flex: 2 },
});
