import dayjs from 'dayjs';
import fr from 'dayjs/locale/fr';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

export const DAY = 24 * 60 * 60;

const french = (moment: number | string) => dayjs(moment).locale(fr);

/** The calendar day of a moment, as YYYY-MM-DD. */
export const dayOf = (moment: number) => dayjs(moment).format('YYYY-MM-DD');
export const addDays = (day: string, days: number) => dayjs(day).add(days, 'day').format('YYYY-MM-DD');
export const daysBetween = (from: string, to: string) => dayjs(to).diff(from, 'day');
export const momentOf = (day: string, hour = 0) => dayjs(day).valueOf() + hour * 60 * 60 * 1000;
/** Weeks end on Sunday. */
export const lastDayOf = (period: 'week' | 'month', day: string) => dayOf(french(day).endOf(period).valueOf());
export const weekdayOf = (day: string) => dayjs(day).day();

/** "samedi 14 mars" */
export const longDay = (day: string) => french(day).format('dddd D MMMM').replace(' 1 ', ' 1er ');
/** "14 mars 2026" */
export const dateText = (moment: number | string) => french(moment).format('D MMMM YYYY').replace(/^1 /, '1er ');
/** "14:05" */
export const clockText = (moment: number) => dayjs(moment).format('HH:mm');
/** "14 mars 2026 à 14:05" */
export const momentText = (moment: number) => `${dateText(moment)} à ${clockText(moment)}`;
/** "il y a 2 heures" */
export const ago = (moment: number, now: number) => french(moment).from(now);
/** "2h30" */
export const hoursText = (hours: number) => `${Math.floor(hours)}h${hours % 1 ? '30' : ''}`;
/** "mars 2026", so many days ago. */
export const monthText = (daysAgo: number) => french(Date.now()).subtract(daysAgo, 'day').format('MMMM YYYY');
