import { useIsFocused } from '@react-navigation/native';
import { getData, storeData } from '@tornelo/tornelo-ui';
import { useEffect } from 'react';
import { now } from '../../../services/clock';
import { dateToDefaultFormat } from '../../../services/dates';
import { canAskNotifications, notificationsAllowed } from '../../../services/platform/push';
import { useDispatch } from '../../../store/useDispatch';

const asked = 'alreadyAskNotification';

/** Who has just posted a request is asked, once, whether the app may tell of the offers. */
export const useAskForNotifications = (isWanted = false) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    const ask = async () => {
      if (await notificationsAllowed()) return;
      if ((await getData(asked)) || (await getData('alreadyShowedNotification'))) return;
      setTimeout(() => {
        void storeData(asked, dateToDefaultFormat(now()));
        dispatch({ type: 'SHOW_ASK_NOTIFICATION_MODAL' });
      }, 1000);
    };
    if (isWanted && isFocused && canAskNotifications) void ask();
  }, [isWanted, isFocused]);
};
