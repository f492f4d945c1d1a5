import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AuthContext } from '../../services/AuthContext';
import { setClock } from '../../services/clock';
import { loadI18n } from '../../services/localizer';
import * as navigation from '../../services/navigation';
import type { JobRequest } from '../../store/actions/jobRequest';
import type { Jobber } from '../../store/actions/jobs';
import { store } from '../../store/store';
import { CategoriesDictionaryBeta, formOf } from '../CategoriesDictionaryBeta';
import type { InitialValues } from '../initialValues';
import { JobFormFlow } from '../JobFormFlow';

const julie: Jobber = {
  ...{ id: 7, first_name: 'Julie', avatar: null, is_pro: false, is_top_jobber: false, rate: 4.8, rates_count: 12 },
  ...{ diploma: null, experience: null, stuffs: [], commitments: [], vehicles: [] },
};

/** What the customer has answered already, but for the category's own questions. */
const answers: Partial<InitialValues> = {
  date: '2027-03-13',
  addresses: [{ id: 5, address: '12 rue Mercière, 69002 Lyon', city_id: 3 }],
  phone: '+33612345678',
  pricing: { recommended: 18 },
  frequency: 'one_time',
  jobbers: [julie],
  jobber: julie,
};

const home = { id: 5, address: '12 rue Mercière, 69002 Lyon', city_id: 3, property_type: 'other' } as const;
const removal: Partial<InitialValues> = {
  ...{ addresses: [home], address: home.address, address_id: 5, city_id: 3 },
  ...{ destination_address: home.address, destination_address_id: 5 },
  ...{ nh_specific: 15, nh_specific2: [1, 0, 3.75, 2000, 600], nh_specific3: 0 },
};

const own: Record<number, Partial<InitialValues>> = {
  1013: { nh_specific: 4 },
  1019: { nh_specific2: [1, 0, 0, 5] },
  1100: { nh_specific: 0 },
  1102: { nh_specific: 0.5 },
  2001: { stuffs: ['mower'] },
  2028: { nh_specific: 0 },
  3003: { nh_specific: 0, nh_specific2: [0, 0, 2, 1] },
  3004: { nh_specific: 4, nh_specific2: [0] },
  3014: removal,
  3016: { nh_specific: 0.1 },
  3017: { nh_specific: 0 },
  3018: removal,
  3020: { ...removal, destination_property_type: 'other', nh_specific: 1, vehicles: 'van' },
  3099: { nh_specific3: 1 },
  4008: { nh_specific: 2 },
  4010: { nh_specific: 3 },
  5006: { nh_specific: 'poster_home', end_date: '2027-03-14' },
  5007: { nh_specific: 'visits', nh_specific3: 3, end_date: '2027-03-14' },
  5008: { nh_specific: 2, end_date: '2027-03-15' },
  5009: { nh_specific: 'jobber_home', end_date: '2027-03-15' },
  6010: { nh_specific: 'network' },
  6011: { nh_specific: 5 },
  6012: { nh_specific: 'full_checkup', options: { option: ['backup', 'sw_update'] } },
};
const lesson: Partial<InitialValues> = { nh_specific: 0, nh_specific3: 0 };

/** What each category recommends, how long its walk is with an earlier jobber to choose, and how it ends. */
const figures = [
  {
    version: 1,
    hours: 1,
    steps: 8,
    button: 'submit',
    ids: [1074, 1079, 2026, 2032, 2035, 2037, 2047, 2048, 2049, 3016, 3017, 4018, 4019, 7014, 7017, 7022],
  },
  { version: 1, hours: 1, steps: 9, button: 'submit', ids: [1031, 1069] },
  {
    version: 1,
    hours: 1.5,
    steps: 8,
    button: 'submit',
    ids: [1055, 1061, 2022, 2025, 2033, 2041, 2043, 2050, 4020, 4021, 7020],
  },
  {
    version: 1,
    hours: 1.5,
    steps: 9,
    button: 'submit',
    ids: [
      1011, 2042, 10001, 10002, 10003, 10004, 10005, 10006, 10007, 10008, 10009, 10010, 10011, 10012, 10013, 10014,
      10015, 10016, 10017, 10018, 10019, 10020, 10021, 10022,
    ],
  },
  { version: 1, hours: 1.5, steps: 10, button: 'submit', ids: [1041] },
  {
    version: 1,
    hours: 2,
    steps: 8,
    button: 'submit',
    ids: [
      1037, 1052, 1062, 1071, 2019, 2023, 2024, 2029, 2031, 2034, 2036, 2039, 2040, 4022, 4023, 4024, 4025, 4026, 4027,
      4028, 4029, 4099, 4100, 4101, 4102, 6008, 6099, 7015, 7018, 7019, 7099,
    ],
  },
  { version: 1, hours: 2, steps: 9, button: 'see', ids: [1039] },
  { version: 1, hours: 2, steps: 9, button: 'submit', ids: [1104, 1106, 1108, 1109, 1111, 2044, 4008, 6010] },
  { version: 1, hours: 2, steps: 10, button: 'submit', ids: [1100, 1101, 1102, 1103, 2051, 3019, 7016, 7021] },
  { version: 1, hours: 2.5, steps: 8, button: 'submit', ids: [1073] },
  { version: 1, hours: 2.5, steps: 9, button: 'submit', ids: [1048] },
  {
    version: 1,
    hours: 3,
    steps: 8,
    button: 'submit',
    ids: [1053, 1054, 1067, 1068, 2020, 2021, 2030, 4013, 4015, 4016, 4017, 5006, 5007, 5008, 5009],
  },
  { version: 1, hours: 3, steps: 9, button: 'next', ids: [1105, 1107] },
  { version: 1, hours: 3, steps: 9, button: 'submit', ids: [1070, 2046, 3015, 4010] },
  { version: 1, hours: 4, steps: 8, button: 'submit', ids: [1066, 1072, 1081, 2027, 4011, 4012] },
  { version: 1, hours: 4, steps: 9, button: 'submit', ids: [1051, 2045] },
  { version: 1, hours: 5, steps: 8, button: 'submit', ids: [6011] },
  { version: 1, hours: 5, steps: 9, button: 'submit', ids: [1050] },
  { version: 1, hours: 6, steps: 8, button: 'submit', ids: [2038, 4014] },
  { version: 1, hours: 6, steps: 10, button: 'submit', ids: [1019] },
  { version: 1, hours: 9, steps: 9, button: 'submit', ids: [6012] },
  {
    version: 1.1,
    hours: 1,
    steps: 8,
    button: 'submit',
    ids: [1005, 1006, 1063, 1064, 1065, 1075, 1077, 1078, 1080, 1085, 1086],
  },
  { version: 1.1, hours: 1, steps: 9, button: 'submit', ids: [1009] },
  {
    version: 1.1,
    hours: 1.5,
    steps: 8,
    button: 'submit',
    ids: [1015, 1016, 1017, 1018, 1021, 1025, 1026, 1034, 1035, 1038, 1040, 1042, 1043, 1045, 1046, 1076, 2014],
  },
  { version: 1.1, hours: 1.5, steps: 9, button: 'submit', ids: [1049] },
  {
    version: 1.1,
    hours: 2,
    steps: 8,
    button: 'submit',
    ids: [1014, 1027, 1033, 1036, 1044, 2011, 2012, 2013, 2015, 2016],
  },
  { version: 1.1, hours: 2, steps: 9, button: 'submit', ids: [1002, 1032, 2099, 4001] },
  { version: 1.1, hours: 2.5, steps: 8, button: 'submit', ids: [4003, 4009] },
  { version: 1.1, hours: 2.5, steps: 9, button: 'submit', ids: [1047] },
  { version: 1.1, hours: 3, steps: 8, button: 'submit', ids: [1028, 2008, 2010, 2017, 2018] },
  { version: 1.1, hours: 3, steps: 9, button: 'submit', ids: [1004, 2028] },
  { version: 1.1, hours: 4, steps: 6, button: 'submit', ids: [9001, 9002] },
  { version: 1.1, hours: 4, steps: 8, button: 'submit', ids: [1029, 1030] },
  { version: 1.1, hours: 4, steps: 9, button: 'submit', ids: [1001, 1003] },
  { version: 1.1, hours: 6, steps: 8, button: 'submit', ids: [1024, 2002] },
  { version: 1.1, hours: 6, steps: 9, button: 'submit', ids: [1008, 1022] },
  { version: 1.1, hours: 8, steps: 9, button: 'submit', ids: [1007] },
  { version: 1.2, hours: 2, steps: 9, button: 'submit', ids: [2001] },
  { version: 1.2, hours: 4, steps: 10, button: 'submit', ids: [1013] },
  { version: 1.2, hours: 6, steps: 9, button: 'submit', ids: [1023] },
  { version: 2, hours: 1.5, steps: 15, button: 'submit', ids: [3014, 3018] },
  { version: 2, hours: 2, steps: 10, button: 'submit', ids: [3003, 3004] },
  { version: 2, hours: 2, steps: 13, button: 'submit', ids: [3020] },
  { version: 2.2, hours: 4, steps: 10, button: 'next', ids: [3099] },
];

const BUTTONS = { submit: 'Envoyer ma demande', see: 'Voir les prestataires', next: 'Suivant' };
const anyButton = new RegExp(`^(${Object.values(BUTTONS).join('|')})$`);

const posted: JobRequest[] = [];
jest.spyOn(navigation, 'navigate').mockImplementation((...[, params]: unknown[]) => {
  posted.push((params as { data: JobRequest }).data);
});

const signedIn = { userToken: true, abTest: 1, onLogin: () => {}, onLogout: () => {}, changeAbTestVersion: () => {} };

/** Presses the button of each step, and tells which ones it was. */
const walk = (initialValues: InitialValues, auth = signedIn) => {
  posted.length = 0;
  render(
    <AuthContext.Provider value={auth}>
      <Provider store={store}>
        <JobFormFlow form={formOf(initialValues.category)!} initialValues={initialValues} />
      </Provider>
    </AuthContext.Provider>,
  );
  const pressed: string[] = [];
  while (!posted.length && pressed.length < 16) {
    const button = screen.getByText(anyButton);
    pressed.push(String(button.props.children));
    fireEvent.press(button);
  }
  return { pressed, data: posted[0] };
};

beforeAll(async () => {
  setClock('2027-03-10T10:00');
  await loadI18n();
});

describe.each(figures)('version $version, $hours h in $steps steps', ({ ids, version, hours, steps, button }) => {
  test.each(ids)('%s', (category) => {
    const saved = category > 10000 ? lesson : own[category];
    const { pressed, data } = walk({ ...answers, title: 'Un service', ...saved, category });
    expect(data).toMatchObject({
      ...{ category, version, nb_jobbers: 1, nb_hours: hours, nb_hours_calculated: hours },
      ...{ private_jobber_id: 7, address_id: 5, phone: '+33612345678', photos: [null, null, null], price_per_hour: 18 },
    });
    expect(pressed).toHaveLength(steps);
    expect(pressed.at(-1)).toBe(BUTTONS[button as keyof typeof BUTTONS]);
  });
});

test('every category has its figures', () => {
  expect(figures.flatMap(({ ids }) => ids).sort()).toEqual(Object.keys(CategoriesDictionaryBeta).map(Number).sort());
});
