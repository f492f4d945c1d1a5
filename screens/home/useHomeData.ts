import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useRequestOnFocus } from '../../components/page/useRequestOnFocus';
import { selectHome } from '../../store/home';

/** What home shows. A visitor who opens a customer's page is signed out: home stays mounted then, but is emptied. */
export const useHomeData = () => {
  const home = useSelector(selectHome);
  const isInFront = useIsFocused();
  // Home's own request may be what signs out: sent again each time, it would do so for ever.
  const hasFailed = useRef(false);
  const load = useRequestOnFocus(
    {
      type: 'GET_HOME_DATA',
      showLoading: false,
      errorCallback: () => {
        hasFailed.current = true;
      },
    },
    { once: true },
  );

  // Only once home is in front again: until then the sign-out isn't through, and would drop the answer.
  useEffect(() => {
    if (home.top_categories) hasFailed.current = false;
    else if (isInFront && load.status !== 'waiting' && !hasFailed.current) load.reload();
  }, [isInFront, load.status]);

  return [home, load] as const;
};
