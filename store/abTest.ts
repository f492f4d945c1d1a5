import { slice } from './slice';

export type AbTest = Record<string, unknown>;

export const abTest = slice<AbTest>(
  {},
  { SET_AB_TEST_VERSION: (_, __, { values }) => Object.fromEntries(values.map(({ name, value }) => [name, value])) },
);
