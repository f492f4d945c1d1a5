import { testForms } from '../../../testing/walkForm';
import { gardening } from './gardening';

testForms(
  gardening,
  [
    { version: 1, hours: 1, steps: 8, ids: [2026, 2032, 2035, 2037, 2047, 2048, 2049] },
    { version: 1, hours: 1.5, steps: 8, ids: [2022, 2025, 2033, 2041, 2043, 2050] },
    { version: 1, hours: 1.5, steps: 9, ids: [2042] },
    { version: 1, hours: 2, steps: 8, ids: [2019, 2023, 2024, 2029, 2031, 2034, 2036, 2039, 2040] },
    { version: 1, hours: 2, steps: 9, ids: [2044] },
    { version: 1, hours: 2, steps: 10, ids: [2051] },
    { version: 1, hours: 3, steps: 8, ids: [2020, 2021, 2030] },
    { version: 1, hours: 3, steps: 9, ids: [2046] },
    { version: 1, hours: 4, steps: 8, ids: [2027] },
    { version: 1, hours: 4, steps: 9, ids: [2045] },
    { version: 1, hours: 6, steps: 8, ids: [2038] },
    { version: 1.1, hours: 1.5, steps: 8, ids: [2014] },
    { version: 1.1, hours: 2, steps: 8, ids: [2011, 2012, 2013, 2015, 2016] },
    { version: 1.1, hours: 2, steps: 9, ids: [2099] },
    { version: 1.1, hours: 3, steps: 8, ids: [2008, 2010, 2017, 2018] },
    { version: 1.1, hours: 3, steps: 9, ids: [2028] },
    { version: 1.1, hours: 6, steps: 8, ids: [2002] },
    { version: 1.2, hours: 2, steps: 9, ids: [2001] },
  ],
  {
    2001: { stuffs: ['mower'] },
    2028: { nh_specific: 0 },
  },
);
