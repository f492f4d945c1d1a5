import { Card, spacing } from '@tornelo/tornelo-ui';
import { JobberWithRatingAndPrice } from '../../components/cards/JobberWithRatingAndPrice';
import { navigate } from '../../services/navigation';
import type { Offer } from '../../store/actions/jobs';

/** The jobber who is about to be paid; a press opens their profile. */
export const OfferHead = ({ offer }: { offer: Offer }) => {
  const { id, jobber } = offer;
  return (
    <Card override={{ Container: { padding: spacing.m } }}>
      <JobberWithRatingAndPrice
        offer={offer}
        hideBadge
        onJobberProfilePress={() =>
          navigate('JobberProfile', { jobber: { ...jobber, offer_id: id }, jobberId: jobber.id })
        }
      />
    </Card>
  );
};
