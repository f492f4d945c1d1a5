import { useLayoutEffect } from 'react';
import { raiseTapShield } from '../platform/tapShield';

/**
 * The second tap of a double tap must not act on what the first has brought under the finger. Screens, sheets, dialogs
 * and steps pass what they show, or nothing.
 */
export const useTapShield = (shown: unknown) => {
  useLayoutEffect(() => {
    if (!shown) return;
    raiseTapShield();
    return raiseTapShield;
  }, [shown]);
};
