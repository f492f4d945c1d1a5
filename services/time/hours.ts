import { now } from './clock';

const whole = (hours: number) => `${Math.trunc(hours)}h`;
const withMinutes = (hours: number) => whole(hours) + (Number.isInteger(hours) ? '00' : '30');

/** 7 reads 7h00 (7h when short); any fraction reads as a half hour: 7h30. */
export const formatHours = (hours: number, short = false) =>
  short && Number.isInteger(hours) ? whole(hours) : withMinutes(hours);

export const numberToHours = (hours: number, minutes = true) => (minutes ? withMinutes(hours) : whole(hours));

/** 13.5 reads 13:30. */
export const clockTime = (hour: number) => `${Math.trunc(hour)}:${hour % 1 ? '30' : '00'}`;

/** An hour that the server gives either ready to be shown or as a number. */
export const shownHour = (hour: string | number) => (typeof hour === 'number' ? clockTime(hour) : hour);

/** Hours from start to end; an end that doesn't come after the start is the next day's. */
export const getHourDiff = (start: number, end: number) => (end > start ? end - start : end - start + 24);

export const getCurrentHours = () => now().getHours();
