import { t } from '../../services/localizer';
import type { DirectService, Frequency } from '../../store/actions/direct';

export const formatServices = (services?: DirectService[] | null) =>
  services?.map(({ translation }) => translation).join(', ');

export const formatHoursPerPeriod = (count: number, frequency?: Frequency) =>
  t(`kavoroDirect.frequency.${frequency === 'monthly' ? 'formatMonth' : 'formatWeek'}`, { count });
