import type { CategoryForms } from '../../categoryForm';
import { freeText } from '../../rows/families';
import { howOften } from '../../steps/question';

const help = { version: 1, isOtherType: true, countsJobbers: true, question: howOften() };

export const homeHelp: CategoryForms = {
  7014: freeText({ ...help, hours: 1 }), // medication delivery
  7015: freeText({ ...help, hours: 2 }), // doing or delivering the shopping
  7016: freeText({ ...help, hours: 2, jobbers: 'between' }), // home delivery
  7017: freeText({ ...help, hours: 1 }), // home visit
  7018: freeText({ ...help, hours: 2 }), // accompanying on errands and shopping
  7019: freeText({ ...help, hours: 2 }), // accompanying to medical appointments
  7020: freeText({ ...help, hours: 1.5 }), // meal preparation
  7021: freeText({ ...help, hours: 2, jobbers: 'between' }), // waiter or waitress
  7022: freeText({ ...help, hours: 1 }), // sewing alterations
  7099: freeText({ ...help, hours: 2 }), // help for living at home
};
