import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** As long as there is something to go back to, the browser's back button runs `goBack` and the screen stays. */
export const useBackKey = (goBack: () => void, hasPrevious: boolean) => {
  const navigation = useContext(NavigationContext);

  useEffect(() =>
    navigation?.addListener('beforeRemove', (removal) => {
      // Only the browser's back button is intercepted, not the app's own navigation.
      if (globalThis.event?.type !== 'popstate') return;
      const hasSheet = document.querySelector('[aria-modal="true"]') !== null;
      if (!hasSheet && !hasPrevious) return;
      // Another listener of this screen is closing the sheet.
      if (hasSheet && removal.defaultPrevented) return;
      removal.preventDefault();
      // As on a phone, a sheet or a dialog closes first.
      if (hasSheet) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
      else goBack();
    }),
  );
};

/** The same, for a page that Android's back key closes from every level. */
export const useBrowserBack = useBackKey;

/** The browser's back button closes an open sheet, not the screen under it with all that was typed. */
export const useBackClosesSheet = () => useBackKey(() => {}, false);
