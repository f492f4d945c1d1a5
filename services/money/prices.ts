import { Localizer } from '@tornelo/tornelo-ui';
import { type DateInput, isTodayOrTomorrow } from '../time/dates';

/** The surcharge factor for a job at short notice. */
export const getRatePercent = () => (Localizer.country === 'ch' ? 1.1 : 1.2);

export const getFloatingRate = (rate: number, date: DateInput) =>
  isTodayOrTomorrow(date) ? Math.round(rate * getRatePercent()) : rate;

const cardTypes: Record<string, 'VISA' | 'MASTERCARD'> = { 4: 'VISA', 5: 'MASTERCARD' };

export const getCardType = (number: string) => cardTypes[number.charAt(0)] ?? '';

export const currencyToISO4217 = (currency: string) => (currency === 'CHF' ? 'CHF' : 'EUR');
