import { NoResults } from '@tornelo/tornelo-ui';
import emptyOffers from '../../assets/home/emptyOffers.png';
import { t } from '../../services/localizer';

interface NoFirstOfferProps {
  averageTimeToFirstOffer: string;
  jobCity: string;
}

export const NoFirstOffer = ({ averageTimeToFirstOffer: time, jobCity: city }: NoFirstOfferProps) => (
  <NoResults image={emptyOffers} title={t('offer.noOfferTitle')} body={t('offers.noOfferSubtitle', { time, city })} />
);

export const NoWaitingOffer = () => (
  <NoResults image={emptyOffers} title={t('noWaitingOffer.title')} body={t('noWaitingOffer.body')} />
);
