import { Body16, Selectable, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { type DateInput, isToday } from '../../../services/time/dates';
import { clockTime, getCurrentHours } from '../../../services/time/hours';
import { useHour } from '../../../services/time/useHour';
import { getDefaultHours } from './startHours';

/** A jobber is told this many hours ahead at least. */
const NOTICE = 5;

interface AvailableHoursSelectorProps {
  /** Hours after midnight in halves: 7.5 is 7:30. */
  value?: number | null;
  onChange: (hour: number) => void;
  title?: string;
  /** When the jobber is free on that day. */
  availabilities?: number[] | null;
  selectedDate?: DateInput | null;
}

/** The day's start hours, of which only the jobber's free ones can be chosen. */
export const AvailableHoursSelector = ({
  value,
  onChange,
  title,
  availabilities,
  selectedDate,
}: AvailableHoursSelectorProps) => {
  'use no memo';
  useHour();
  const tooSoon = selectedDate && isToday(selectedDate) ? getCurrentHours() + NOTICE : 0;
  return (
    <View style={styles.selector}>
      {title ? <Body16 color="muted">{title}</Body16> : null}
      <View role="radiogroup" aria-label={title} style={styles.grid}>
        {getDefaultHours().map((hour) => (
          <View key={hour} style={styles.cell}>
            <Selectable
              size="small"
              width="100%"
              title={clockTime(hour)}
              disabled={hour <= tooSoon || !availabilities?.includes(hour)}
              selected={hour === value}
              onPress={() => onChange(hour)}
              containerStyle={styles.chip}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  selector: { gap: spacing.s, paddingHorizontal: spacing.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.xs },
  cell: { width: '25%', padding: spacing.xs },
  chip: { paddingHorizontal: 0 },
});
