import { useIsFocused } from '@react-navigation/native';
import { getData, storeData } from '@tornelo/tornelo-ui';
import { useEffect } from 'react';
import { attempt } from '../../../services/attempt';
import { canAskNotifications, notificationsAllowed } from '../../../services/platform/push';
import { now } from '../../../services/time/clock';
import { dateToDefaultFormat } from '../../../services/time/dates';
import { useDispatch } from '../../../store/useDispatch';

const asked = 'alreadyAskNotification';

/** After posting a request, the customer is asked once to allow notifications. */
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
    if (isWanted && isFocused && canAskNotifications) void attempt(ask);
  }, [isWanted, isFocused]);
};
