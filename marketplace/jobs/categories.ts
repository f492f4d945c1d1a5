import type { CrossSells, TopCategory } from '../../store/actions/jobs';
import type { Customer } from '../customers/customer';
import { isTerminated } from './jobs';
import type { JobRecord } from './records';
import { type UniverseId, universeOf } from './universes';

/** What customers usually pay. */
const PRICES: Record<number, [min: number, max: number]> = {
  1003: [40, 75],
  1005: [30, 55],
  1006: [35, 60],
  1034: [25, 45],
  2001: [35, 70],
  2002: [50, 110],
  2015: [40, 80],
  3014: [90, 220],
  3015: [50, 120],
  3019: [55, 130],
  4001: [34, 60],
  4003: [30, 50],
  4009: [35, 65],
  4010: [70, 160],
  4012: [90, 200],
  5007: [25, 90],
  5008: [12, 24],
  6008: [35, 60],
  6012: [40, 70],
  7015: [20, 40],
  7020: [35, 60],
  9001: [40, 80],
  9002: [25, 45],
};

const POPULAR = [4001, 1003, 2001, 3014, 9001, 1006, 4009, 5008];

/** What goes with a service of each universe. */
const NEXT: Record<UniverseId, number[]> = {
  20: [1005, 1034, 1006, 4012],
  21: [2002, 2015, 2001, 4009],
  22: [3019, 4010, 1003, 3015],
  23: [4009, 4003, 4001, 7015],
  24: [5008, 5007, 4001],
  25: [6008, 6012, 1006],
  26: [7015, 7020, 4001],
  28: [9002, 9001, 4001],
  29: [9002, 6008],
};

const priced = (ids: number[]): TopCategory[] => ids.map((id) => ({ id, min: PRICES[id]![0], max: PRICES[id]![1] }));

export const topCategories = priced(POPULAR);

/** Related categories for a request, by default the latest one. */
export const crossSellsFor = ({ jobs }: Customer, job: JobRecord | undefined = jobs[0]): CrossSells | undefined => {
  if (!job) return undefined;
  const { category } = job.request;
  return {
    category_origin_id: category,
    categories: priced(NEXT[universeOf(category)].filter((id) => id !== category)),
  };
};

export const hasMoveAhead = (customer: Customer) =>
  customer.jobs.some((job) => universeOf(job.request.category) === 22 && !isTerminated(customer, job));
