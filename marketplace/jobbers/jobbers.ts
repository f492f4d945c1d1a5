import { SHEETS } from './jobberSheets';
import type { CastJobber, Sheet } from './records';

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
    // From the range that France reserves for fiction.
    phone: `+336399802${portrait.padStart(2, '0')}`,
    profile,
  };
};

export const JOBBERS = Object.entries(SHEETS).map(castJobber);

export const jobberWith = (id: unknown) => JOBBERS.find((jobber) => jobber.id === Number(id));

/** What anybody may see of a jobber. */
export const publicJobber = ({ profile, phone, ...jobber }: CastJobber) => jobber;
