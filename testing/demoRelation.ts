import { Api } from '../requests/Api';
import type { Answer } from '../store/actions';

/**
 * The id of one of the demo customer's relations. Aminata is declared and paid weekly by mandate, with a contract;
 * Brigitte monthly, by a card that fails; Clémence's relation has ended.
 */
export const demoRelation = async (firstName: 'Aminata' | 'Brigitte' | 'Clémence') => {
  const { ongoing, done } = (await Api.get<Answer<'GET_KAVORO_DIRECT_RELATION'>>('/direct')).data.data;
  return [...ongoing, ...done].find(({ jobber }) => jobber.first_name === firstName)!.id;
};
