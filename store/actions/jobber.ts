import type { Person } from '../../services/records';

/** A jobber as an offer, a reminder or a relation carries it: each sends what it needs of these. */
export interface Jobber extends Person {
  id: number;
  is_pro?: boolean;
  is_top_jobber?: boolean;
  rate?: number;
  rates_count?: number;
  diploma?: string | null;
  experience?: string | null;
  stuffs?: string[];
  commitments?: string[];
  vehicles?: string[];
  /** A year. */
  member_since?: number | null;
  jobs_done?: number | null;
}

/** A jobber whose profile is opened, with what the opener knows of their offer. */
export interface ShownJobber extends Jobber {
  offer_id?: number | null;
  can_reserve?: boolean;
  canSelectKavoroDirect?: boolean;
}
