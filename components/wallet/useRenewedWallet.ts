import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useAuth } from '../../services/account/AuthContext';
import { useDispatch } from '../../store/useDispatch';
import { selectWallet } from '../../store/wallet';

/** Asks for the balances anew once money has moved: the home page and an open wallet go on showing them. */
export const useRenewedWallet = () => {
  const { isOutdated } = useSelector(selectWallet);
  const { userToken } = useAuth();
  const dispatch = useDispatch();
  // A request that failed is made up for when the customer comes back to the tabs.
  const isFocused = useIsFocused();
  const hasFailed = useRef(false);
  useEffect(() => {
    if (!userToken || !(isOutdated || hasFailed.current)) return;
    hasFailed.current = false;
    const onEnd = (succeeded: boolean) => {
      hasFailed.current = !succeeded;
    };
    dispatch({ type: 'GET_WALLET_DATA', onEnd });
  }, [isOutdated, isFocused, userToken]);
};
