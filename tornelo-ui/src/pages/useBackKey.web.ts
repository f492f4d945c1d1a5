import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** As long as there is something to go back to, the browser's back button runs `goBack` and the screen stays. */
export const useBackKey = (goBack: () => void, hasPrevious: boolean) => {
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    if (!hasPrevious) return;
    return navigation?.addListener('beforeRemove', (removal) => {
      // The app's own ways out are not held up.
      if (globalThis.event?.type !== 'popstate') return;
      removal.preventDefault();
      goBack();
    });
  });
};
