import type { Person } from '../../services/records';

/** A jobber as an offer, a reminder or a relation carries it. */
export interface Jobber extends Person {
  id: number;
  is_pro: boolean;
  is_top_jobber: boolean;
  rate: number;
  rates_count: number;
  diploma: string | null;
  experience: string | null;
  stuffs: string[];
  commitments: string[];
  vehicles: string[];
}
