import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { attempt } from '../../../services/attempt';
import { canAskNotifications, notificationsAllowed } from '../../../services/platform/push';

/** Whether the phone lets the app notify, asked anew whenever the customer comes back to the app. */
export const useNotificationsAllowed = () => {
  const [allowed, setAllowed] = useState(true);

  useEffect(() => {
    if (!canAskNotifications) return;
    const ask = async () => setAllowed((await attempt(notificationsAllowed)) ?? true);
    void ask();
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') void ask();
    });
    return () => listener.remove();
  }, []);

  return allowed;
};
