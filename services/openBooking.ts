import { getData } from '@tornelo/tornelo-ui';
import { navigate } from './navigation';

/** Opens an offer's booking, preceded by the how-it-works pages until the customer has read them once. */
export const openBooking = async (offerId: number, beforeOpening?: () => void, afterOpening?: () => void) => {
  const isKnown = await getData('howItsWork').catch(() => null);
  beforeOpening?.();
  navigate('BookJobber', { offerId, redirectHowItsWork: !isKnown });
  afterOpening?.();
};
