import type { TextKey } from '../../../i18n';
import { t } from '../../../services/localizer';
import type { JobCloseReason } from '../../../store/actions/jobs';
import type { OfferCancelReason } from '../../../store/actions/offers';

/** The reasons to choose from, in the table's order, translated at each call. */
const choices =
  <Reason extends string>(labels: Record<Reason, TextKey>) =>
  () =>
    (Object.keys(labels) as Reason[]).map((value) => ({ value, label: t(labels[value]) }));

/** Why a jobber is changed or cancelled. */
export const getContactReasons = choices<OfferCancelReason>({
  poster_needs_new_date: 'contact.posterNeedsNewDate',
  poster_other_solution: 'contact.otherSolution',
  poster_doesnt_need_anymore: 'contact.posterDoesntNeedAnymore',
  jobber_has_canceled: 'contact.jobberHasCanceled',
  jobber_didnt_come: 'contact.jobberDidntCome',
  jobber_dont_answer: 'contact.jobberDontAnswer',
  jobber_isnt_available: 'contact.jobberIsntAvailable',
  jobber_no_stuff: 'contact.jobberNoStuff',
  jobber_no_skill: 'contact.jobberNoSkill',
  jobber_inappropriate_behaviour: 'contact.jobberInappropriateBehaviour',
  jobber_ask_more_money: 'contact.jobberAskMoreMoney',
  jobber_ask_cash_payment: 'contact.jobberAskCashPayment',
});

/** Why a whole request is closed. */
export const getCloseReasons = choices<JobCloseReason>({
  other_solution: 'contact.otherSolution',
  job_canceled: 'contact.jobCanceled',
  price_not_good: 'contact.priceNotGood',
  job_mislead: 'contact.jobMislead',
  not_enough_skill: 'contact.notEnoughSkill',
  other: 'common.other',
});
