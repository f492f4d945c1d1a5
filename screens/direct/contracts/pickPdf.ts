import { getDocumentFromLibrary } from '../../../services/phone/pickers';
import type { Fields } from '../../../store/actions';

type Contract = Fields<'ADD_KAVORO_DIRECT_EMPLOYMENT_CONTRACT'>;

/** Nothing when the customer chooses no file, or the picker fails. */
export const pickPdf = async (): Promise<Contract['document']> => {
  const picked = await getDocumentFromLibrary().catch(() => undefined);
  return picked?.type === 'success' ? { name: picked.name, uri: picked.uri } : undefined;
};
