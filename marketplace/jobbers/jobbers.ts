import type { Jobber } from '../../store/actions/jobs';
import type { UniverseId } from '../jobs/universes';
import { SHEETS } from './jobberSheets';

export interface JobberProfile {
  universes: UniverseId[];
  /** Against the usual price. */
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

export type CastJobber = Jobber & { phone: string; profile: JobberProfile };

const castJobber = ([portrait, sheet]: [string, Sheet]): CastJobber => {
  const { first_name, is_pro, is_top_jobber, diploma, experience, stuffs, commitments, vehicles, ...profile } = sheet;
  const rates_count = profile.stars.reduce((sum, count) => sum + count, 0);
  const points = profile.stars.reduce((sum, count, index) => sum + count * (5 - index), 0);
  return {
    id: 500 + Number(portrait),
    first_name,
    avatar: `/pictures/people/${portrait}.png`,
    is_pro: is_pro ?? false,
    is_top_jobber: is_top_jobber ?? false,
    rate: rates_count ? Math.round((100 * points) / rates_count) / 100 : 0,
    rates_count,
    diploma: diploma ?? null,
    experience: experience ?? null,
    stuffs: stuffs ?? [],
    commitments: commitments ?? [],
    vehicles: vehicles ?? [],
    // Numbers that France keeps free for films and examples.
    phone: `+336399802${portrait.padStart(2, '0')}`,
    profile,
  };
};

export const JOBBERS = Object.entries(SHEETS).map(castJobber);

export const jobberWith = (id: unknown) => JOBBERS.find((jobber) => jobber.id === Number(id));

/** What anybody may see of a jobber. */
export const publicJobber = ({ profile, phone, ...jobber }: CastJobber): Jobber => jobber;
