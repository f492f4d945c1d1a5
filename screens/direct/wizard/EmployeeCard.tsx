import type { ComponentProps } from 'react';
import { CardJobberOffer } from '../../../components/cards/CardJobberOffer';
import type { Jobber } from '../../../store/actions/jobber';

export const EmployeeCard = ({ jobber, ...card }: { jobber: Jobber } & ComponentProps<typeof CardJobberOffer>) => (
  <CardJobberOffer
    firstName={jobber.first_name}
    avatar={jobber.avatar}
    rate={jobber.rate}
    nbRates={jobber.rates_count}
    isPro={jobber.is_pro}
    topJobber={jobber.is_top_jobber}
    showPrice={false}
    {...card}
  />
);
