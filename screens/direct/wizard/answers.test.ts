import { setClock } from '../../../services/time/clock';
import type { Jobber } from '../../../store/actions/jobber';
import { type Answers, withAnswers } from './answers';
import { canBeginOn, openingMonth } from './firstPayment';

const bounds = { weekly_nb_hours_min: 1, weekly_nb_hours_max: 40, monthly_nb_hours_min: 4, monthly_nb_hours_max: 160 };
const aminata = { id: 502, first_name: 'Aminata', is_pro: false } as Jobber;
const pro = { id: 503, first_name: 'Karim', is_pro: true } as Jobber;
const rosa = { first_name: 'Rosa', email: 'rosa@kavoro.test' };
const day = (value: string | number) => ({ label: '', value });

const complete: Answers = {
  selectedJobber: aminata,
  jobberComeAllWeeks: false,
  nbHours: 100,
  declaration: true,
  cesu: true,
  paymentDay: day(5),
  date: '2030-01-05',
  plan: 'direct_basic',
  voucher: { code: 'DIRECT50', body: '-50%', newPrice: 4.95 },
};

test.each<[string, before: Answers, given: Answers, follows: Answers]>([
  ['the same answers again change nothing', {}, complete, {}],
  ['somebody from outside replaces the jobber', {}, { externalJobber: rosa }, { selectedJobber: null }],
  [
    'a jobber replaces somebody from outside',
    { selectedJobber: null, externalJobber: rosa },
    { selectedJobber: aminata },
    { externalJobber: undefined },
  ],
  [
    'a professional is neither declared nor paid in CESU',
    {},
    { selectedJobber: pro },
    { declaration: false, cesu: undefined },
  ],
  [
    'after a professional the declaration is asked again',
    { selectedJobber: pro, declaration: false, cesu: false },
    { selectedJobber: aminata },
    { declaration: null },
  ],
  [
    'another frequency drops day and date, and bounds the hours',
    {},
    { jobberComeAllWeeks: true },
    { paymentDay: undefined, date: null, nbHours: 40 },
  ],
  ['no declaration, no CESU', {}, { declaration: false }, { cesu: undefined }],
  ['another day drops the date', {}, { paymentDay: day(6) }, { date: null }],
  ['another plan leaves of a typed voucher its code', {}, { plan: 'direct_plus' }, { voucher: { code: 'DIRECT50' } }],
])('%s', (_, before, given, follows) => {
  expect(withAnswers({ ...complete, ...before }, given, bounds)).toEqual({
    ...complete,
    ...before,
    ...given,
    ...follows,
  });
});

test.each([
  { today: '2024-04-08', paymentDay: 'tuesday', first: '2024-04-16', tooEarly: '2024-04-09' },
  { today: '2024-04-30', paymentDay: 'wednesday', first: '2024-05-08', tooEarly: '2024-05-01' },
  { today: '2024-04-14', paymentDay: 15, first: '2024-04-15', tooEarly: '2024-04-14' },
  { today: '2024-12-15', paymentDay: 15, first: '2025-01-15', tooEarly: '2024-12-15' },
  { today: '2024-01-31', paymentDay: 31, first: '2024-02-29', tooEarly: '2024-02-28' },
])('on $today, payments on $paymentDay begin on $first', ({ today, paymentDay, first, tooEarly }) => {
  setClock(`${today}T10:00`);
  expect([canBeginOn(first, paymentDay), canBeginOn(tooEarly, paymentDay)]).toEqual([true, false]);
  expect(openingMonth(paymentDay).slice(0, 7)).toBe(first.slice(0, 7));
});
