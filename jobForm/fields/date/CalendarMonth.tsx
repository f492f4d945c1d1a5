import { Body16, colors, innerOutline, normalizePx, Pressable, radius } from '@tornelo/tornelo-ui';
import type { Dayjs } from 'dayjs';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateToDefaultFormat, dayOf, isToday } from '../../../services/dates';
import { t } from '../../../services/localizer';
import { calendarWords } from './calendarWords';
import type { DayMark, MarkedDates } from './markedDates';

const WEEK = 7;

/** The weeks that a month touches, from Monday to Sunday. */
const weeksOf = (month: Dayjs) => {
  const gap = (month.day() + 6) % WEEK;
  return Array.from({ length: Math.ceil((gap + month.daysInMonth()) / WEEK) }, (_, week) =>
    Array.from({ length: WEEK }, (_, weekday) => month.add(week * WEEK + weekday - gap, 'day')),
  );
};

interface DayProps {
  date: string;
  mark?: DayMark;
  isOff: boolean;
  /** Set on the day that has the keyboard focus. */
  ref?: Ref<View>;
  onChoose: (date: string) => void;
}

const Day = ({ date, mark = {}, isOff, ref, onChoose }: DayProps) => {
  const day = dayOf(date);
  const today = isToday(date);
  const { startingDay, endingDay, color, textColor } = mark;
  const joinsBefore = !startingDay && day.day() !== 1 && day.date() !== 1;
  const joinsAfter = !endingDay && day.day() !== 0 && day.date() !== day.daysInMonth();
  const name = calendarWords(date, 'dddd D MMMM YYYY');
  const press = () => onChoose(date);
  return (
    <Pressable
      ref={ref}
      accessible
      role={'gridcell' as 'cell'}
      accessibilityLabel={today ? `${t('moment.today')}, ${name}` : name}
      aria-selected={Boolean(color)}
      aria-disabled={isOff}
      tabIndex={ref ? 0 : -1}
      onPress={isOff ? undefined : press}
      keys={{ ' ': press }}
      containerStyle={[styles.cell, styles.day, innerOutline]}
    >
      {color && <View style={[styles.band, joinsBefore && styles.toLeft, joinsAfter && styles.toRight]} />}
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Body16
          fontWeight={today || color ? 'semibold' : 'medium'}
          color={isOff ? 'gray300' : (textColor ?? (today ? 'primary500' : 'body'))}
        >
          {day.date()}
        </Body16>
        {today && <View style={[styles.dot, { backgroundColor: textColor ?? colors.primary500 }]} />}
      </View>
    </Pressable>
  );
};

interface CalendarMonthProps {
  /** The month's first day. */
  month: Dayjs;
  marks: MarkedDates;
  minDate: string;
  /** The day that has the keyboard focus. */
  cursor?: string;
  cursorRef: Ref<View>;
  onDayPress: (date: string) => void;
}

/** The days of one month. Every month has the same height, however many weeks it spans. */
export const CalendarMonth = ({ month, marks, minDate, cursor, cursorRef, onDayPress }: CalendarMonthProps) =>
  weeksOf(month).map((week) => (
    <View key={dateToDefaultFormat(week[0]!)} role="row" style={styles.week}>
      {week.map((day) => {
        const date = dateToDefaultFormat(day);
        const mark = marks[date];
        return day.month() === month.month() ? (
          <Day
            key={date}
            date={date}
            mark={mark}
            isOff={date < minDate || Boolean(mark?.disabled || mark?.disableTouchEvent)}
            ref={date === cursor ? cursorRef : undefined}
            onChoose={onDayPress}
          />
        ) : (
          <View key={date} style={styles.cell} />
        );
      })}
    </View>
  ));

const DISC = normalizePx(40);
const DOT = normalizePx(4);

const styles = StyleSheet.create({
  week: { flex: 1, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // For the outline of the focus.
  day: { borderRadius: radius.medium },
  band: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    right: '50%',
    height: DISC,
    marginTop: -DISC / 2,
    backgroundColor: colors.primary100,
  },
  toLeft: { left: 0 },
  toRight: { right: 0 },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', bottom: normalizePx(5), width: DOT, height: DOT, borderRadius: radius.xsmall },
});
