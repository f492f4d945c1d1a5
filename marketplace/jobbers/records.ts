import type { Jobber } from '../../store/actions/jobber';
import type { UniverseId } from '../jobs/universes';

export interface JobberProfile {
  universes: UniverseId[];
  /** Multiplies the usual price. */
  priceFactor: number;
  memberSince: number;
  /** Ratings with 5, 4, 3, 2 and 1 stars. */
  stars: [number, number, number, number, number];
  description: string;
  /** Besides French. */
  languages?: string[];
  professorStatus?: string;
  firstAid?: boolean;
  /** Hours worked for free, to be chosen sooner. */
  freeHours?: number;
}

export type Sheet = Pick<Jobber, 'first_name'> &
  Partial<Omit<Jobber, 'id' | 'avatar' | 'rate' | 'rates_count'>> &
  JobberProfile;

export type CastJobber = Required<Omit<Jobber, 'member_since' | 'jobs_done'>> & {
  phone: string;
  profile: JobberProfile;
};
