import { DirectRelationCard } from '../../../components/direct/DirectRelationCard';
import type { ListedRelation } from '../../../store/actions/direct';

/** The card of a relation as the server describes it; none for one that has not come yet. */
export const RelationCard = ({ relation, onPress }: { relation: Partial<ListedRelation>; onPress?: () => void }) => {
  const { jobber, services, nb_hours, frequency, state, jobber_price } = relation;
  if (!jobber) return null;
  return (
    <DirectRelationCard
      {...{ jobber, services, frequency, state, onPress }}
      nbHours={nb_hours}
      jobberSalary={jobber_price}
    />
  );
};
