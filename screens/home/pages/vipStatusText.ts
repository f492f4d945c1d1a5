import { t } from '../../../services/localizer';
import { getYearFromDate } from '../../../services/time/dates';
import type { Vip } from '../../../store/vip';

/** What is left to do to get the status, or to keep it. */
export const vipStatusText = ({ vipActive, remainingServiceRequest: count, calendarend_date }: Vip) => {
  if (typeof count !== 'number' || count < 0) return;
  if (!vipActive) return count ? t('vip.status.information7', { count }) : t('vip.status.information6');
  if (!calendarend_date) return;
  const year = getYearFromDate(calendarend_date);
  return count
    ? t('vip.status.information3', { count, year, nextYear: year + 1 })
    : t('vip.status.information4', { nextYear: year });
};
