import { Tag } from '@tornelo/tornelo-ui';
import { t } from '../../services/localizer';
import type { Offer } from '../../store/actions/jobs';

const tags = {
  selected: { text: 'common.reserved', type: 'muted', icon: 'calendar-solid' },
  paid: { text: 'MyWalletTransactionDetails.paid', type: 'success', icon: 'check-circle-solid' },
  canceled: { text: 'MyWalletTransactionDetails.canceled', type: 'danger', icon: 'user-times-solid' },
} as const;

interface StateTagProps extends Partial<Pick<Offer, 'state' | 'unavailable'>> {
  withIcon?: boolean;
}

/** What has become of an offer; nothing while it can still be booked. */
export const StateTag = ({ state, unavailable, withIcon }: StateTagProps) => {
  const tag = state && tags[state];
  if (tag) return <Tag.Small type={tag.type} icon={withIcon ? tag.icon : undefined} title={t(tag.text)} />;
  return unavailable && <Tag.Small type="warning" title={t('jobberCardOffer.notAvailable')} />;
};
