import { Localizer } from '../../../services/localizer';
import { capitalize, type DateInput, dayOf } from '../../../services/time/dates';

/** A day, a weekday or a month in the language of the texts around the calendar. */
export const calendarWords = (date: DateInput, format: string) =>
  capitalize(
    dayOf(date)
      .locale(Localizer.locale.startsWith('nl') ? 'nl' : 'fr')
      .format(format),
  );
