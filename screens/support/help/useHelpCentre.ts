import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import { useAuth } from '../../../services/account/AuthContext';

/** Loads the articles, and with them a customer's jobs and unread messages. */
export const useHelpCentre = (once = true) => {
  const { userToken } = useAuth();
  return useRequestOnFocus({ type: userToken ? 'GET_FAQ_DATA' : 'GET_FAQ_NOT_LOGGED_DATA' }, { once });
};
