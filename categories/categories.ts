import { getSubjectsForCountry, SUBJECTS_CATEGORIES } from './subjects';

/** Universes have two digits, groups three, categories four, tutoring subjects five; the latter come as text. */
export type CategoryId = number | string;

export interface CategoryNode {
  id: CategoryId;
  /** A node without subcategories can be booked. */
  subcategories?: CategoryNode[];
  /** The category for what no other one of this level covers. */
  other?: number;
}

const leaves = (ids: CategoryId[]): CategoryNode[] => ids.map((id) => ({ id }));

let subjects: CategoryNode[] | undefined;

const categories: CategoryNode[] = [
  {
    id: 20,
    subcategories: [
      { id: 205, other: 1104, subcategories: leaves([1001, 1003, 1047, 1048, 1050, 1051, 1004, 1036, 1071]) },
      {
        id: 206,
        other: 1105,
        subcategories: leaves([
          1005, 1006, 1009, 1032, 1034, 1035, 1052, 1038, 1033, 1025, 1053, 1043, 1054, 1039, 1049, 1055,
        ]),
      },
      { id: 211, other: 1109, subcategories: leaves([1007, 1070, 1072, 1073, 1008, 1022, 1054, 1061, 1023]) },
      { id: 210, other: 1108, subcategories: leaves([1013, 1029, 1030, 1024, 1068, 1066, 1067, 1081]) },
      { id: 202, other: 1101, subcategories: leaves([1006, 1026, 1002, 1074, 1031, 1028, 1027]) },
      {
        id: 204,
        other: 1103,
        subcategories: leaves([1011, 1014, 1015, 1016, 1045, 1046, 1019, 1021, 1040, 1078, 1079, 1080]),
      },
      { id: 212, other: 1111, subcategories: leaves([1017, 1018, 1085, 1075, 1086, 1076, 1077, 1069]) },
      { id: 207, other: 1037, subcategories: leaves([1037, 1036, 1061, 1062, 1021]) },
      { id: 208, other: 1106, subcategories: leaves([1063, 1065, 1064]) },
      { id: 209, other: 1107, subcategories: leaves([1042, 1044]) },
    ],
  },
  {
    id: 21,
    subcategories: [
      { id: 301, other: 2012, subcategories: leaves([2001, 2019, 2020, 2017, 2021, 2022]) },
      {
        id: 302,
        other: 2011,
        subcategories: leaves([
          2002, 2023, 2008, 2017, 2024, 2032, 2036, 2031, 2018, 2015, 2025, 2026, 2010, 2027, 2016, 2014,
        ]),
      },
      { id: 303, other: 2099, subcategories: leaves([2033, 2034, 2035, 2036, 2032, 2029, 2030, 2031, 2028, 2037]) },
      {
        id: 304,
        other: 2051,
        subcategories: leaves([2044, 2045, 2046, 2040, 2042, 2043, 2038, 2039, 2048, 2047, 2013, 2041, 2049, 2050]),
      },
    ],
  },
  { id: 22, other: 3099, subcategories: leaves([3018, 3014, 3020, 3003, 3004, 3019, 3015, 3099]) },
  {
    id: 23,
    subcategories: [
      {
        id: 401,
        other: 4099,
        subcategories: leaves([4001, 4003, 4009, 4010, 4011, 4012, 4013, 4014, 4015, 4016, 4017]),
      },
      { id: 402, other: 4100, subcategories: leaves([4018, 4019, 4020, 4021]) },
      { id: 403, other: 4101, subcategories: leaves([4022, 4023, 4024, 4025, 4026]) },
      { id: 404, other: 4102, subcategories: leaves([4008, 4027, 4028, 4029]) },
    ],
  },
  { id: 28, other: 9001, subcategories: leaves([9001, 9002]) },
  { id: 24, other: 5009, subcategories: leaves([5006, 5007, 5008, 5009]) },
  { id: 25, other: 6099, subcategories: leaves([6012, 6011, 6010, 6008, 6099]) },
  { id: 26, subcategories: leaves([7014, 7015, 7016, 7018, 7019, 7020, 7021, 7022, 7099]) },
  {
    id: 29,
    /** Taken when they are first asked for, and kept: the country isn't known at import time. */
    get subcategories() {
      subjects ??= leaves(getSubjectsForCountry().flatMap((subject) => SUBJECTS_CATEGORIES[subject]));
      return subjects;
    },
  },
];

export const CATEGORIES = {
  /** The search never offers these. */
  others: [4099, 1101, 1103, 1104, 1105, 1106, 1107, 1108, 1109, 1110, 1111, 2099, 6099, 3099],
  categories,
};
