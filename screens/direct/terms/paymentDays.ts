import { codeText, t } from '../../../services/localizer';
import type { Frequency } from '../../../store/actions/direct';

export const WEEKDAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;
export const DAYS_OF_MONTH = Array.from({ length: 31 }, (_, index) => index + 1);

/** A weekday's English name for a weekly salary, a day of the month for a monthly one. */
export type PaymentDay = string | number;

export const paymentDayOptions = (frequency: Frequency): { label: string; value: PaymentDay }[] =>
  frequency === 'weekly'
    ? WEEKDAYS.map((value) => ({ label: `Tous les ${t(`common.${value}Plural`)}`, value }))
    : DAYS_OF_MONTH.map((value) => ({ label: `Tous les ${value} du mois`, value }));

/** "lundis", for the middle of a sentence. */
export const weekdaysText = (weekday: string) => codeText(`common.${weekday}Plural`).toLowerCase();

export const paymentDayPlaceholder = (frequency: Frequency) =>
  frequency === 'weekly' ? t('kavoroDirect.choseNbHours.paymentDayPlaceholder') : '1 - 31';

/** As the server takes it: the other frequency's field is empty. */
export const paymentDayFields = (frequency: Frequency, day: PaymentDay) => ({
  weekly_payment_day: frequency === 'weekly' ? String(day) : null,
  monthly_payment_day: frequency === 'weekly' ? null : Number(day),
});
