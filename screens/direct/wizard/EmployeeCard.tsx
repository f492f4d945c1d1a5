import type { ComponentProps } from 'react';
import { CardJobberOffer } from '../../../components/cards/CardJobberOffer';
import { jobberProps } from '../../../components/cards/jobberProps';
import type { Jobber } from '../../../store/actions/jobber';

export const EmployeeCard = ({ jobber, ...card }: { jobber: Jobber } & ComponentProps<typeof CardJobberOffer>) => (
  <CardJobberOffer {...jobberProps(jobber)} showPrice={false} {...card} />
);
