import { useSelector } from 'react-redux';
import { getDocumentFromLibrary } from '../../../services/phone/pickers';
import type { Fields } from '../../../store/actions';
import { selectLoading } from '../../../store/loading';
import { useDispatch } from '../../../store/useDispatch';

type Contract = Fields<'ADD_KAVORO_DIRECT_EMPLOYMENT_CONTRACT'>;

export const useContractRequest = () => {
  const isSending = useSelector(selectLoading('addKavoroDirectEmploymentContract'));
  const dispatch = useDispatch();
  const send = (contract: Contract) => dispatch({ type: 'ADD_KAVORO_DIRECT_EMPLOYMENT_CONTRACT', ...contract });
  return { send, isSending };
};

/** Nothing when the customer chooses no file, or the picker fails. */
export const pickPdf = async (): Promise<Contract['document']> => {
  const picked = await getDocumentFromLibrary().catch(() => undefined);
  return picked?.type === 'success' ? { name: picked.name, uri: picked.uri } : undefined;
};
