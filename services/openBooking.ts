import { getData } from '@tornelo/tornelo-ui';
import { navigate } from './navigation';

/** Goes on to an offer's booking, which explains itself until the customer has once read to the end. */
export const openBooking = async (offerId: number, beforeOpening?: () => void) => {
  const isKnown = await getData('howItsWork').catch(() => null);
  beforeOpening?.();
  navigate('BookJobber', { offerId, redirectHowItsWork: !isKnown });
};
