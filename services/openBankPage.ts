import { t } from './localizer';
import { close, navigate } from './navigation';
import type { ParamsOf } from './routeParams';

/** Opens the page on which the bank has a payment confirmed, above the screen that asked for it. */
export const openBankPage = (payment: Omit<ParamsOf<'WebView'>, 'headerTitle'>) => {
  // `navigate` would return to a page that is open further down, and close the screen that asked.
  close('WebView');
  navigate('WebView', { headerTitle: t('offers.confirmPayment'), ...payment });
};
