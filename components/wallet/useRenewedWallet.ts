import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useDispatch } from '../../store/useDispatch';
import { selectWallet } from '../../store/wallet';

/** Asks for the balances anew once money has moved: the home page and an open wallet go on showing them. */
export const useRenewedWallet = () => {
  const { isOutdated } = useSelector(selectWallet);
  const dispatch = useDispatch();
  useEffect(() => {
    if (isOutdated) dispatch({ type: 'GET_WALLET_DATA' });
  }, [isOutdated]);
};
