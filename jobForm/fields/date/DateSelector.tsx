import { Body16, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHour } from '../../../services/time/useHour';
import { Calendar, type ShownMonth } from './Calendar';
import { getDefaultDate, getMinDate } from './dateLimits';
import { type MarkedDates, markPeriod } from './markedDates';

interface DateSelectorProps {
  /** "YYYY-MM-DD", like every date here. */
  value?: string | null;
  onChange: (date: string) => void;
  title?: string;
  /** By default today, or tomorrow when it is too late for today. */
  minimumDate?: string;
  /** Laid over the mark of the chosen day. */
  markedDates?: MarkedDates;
  onMonthChange?: (month: ShownMonth) => void;
  /** A day of the month that is shown first. */
  current?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One day, chosen on a month calendar. */
export const DateSelector = ({
  value,
  onChange,
  title,
  minimumDate = getMinDate(),
  markedDates,
  onMonthChange,
  current = value ?? getDefaultDate(),
  containerStyle,
}: DateSelectorProps) => {
  'use no memo';
  useHour();
  const [chosen, choose] = useState(value);
  return (
    <View style={containerStyle}>
      {title ? (
        <Body16 color="muted" style={styles.title}>
          {title}
        </Body16>
      ) : null}
      <Calendar
        current={current}
        minDate={minimumDate}
        markedDates={{ ...markPeriod(chosen), ...markedDates }}
        onMonthChange={onMonthChange}
        onDayPress={({ dateString }) => {
          choose(dateString);
          onChange(dateString);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ title: { marginHorizontal: spacing.m, marginBottom: spacing.xs } });
