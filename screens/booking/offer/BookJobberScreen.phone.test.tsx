import { screen } from '@testing-library/react-native';
import { getCurrentRoute } from '../../../services/navigation';
import { answerBank, newOffer } from '../../../testing/booking';
import { followLink } from '../../../testing/followLink';
import { openRoutes, openScreen, press, server } from '../../../testing/openScreen';
import { watchBackKey } from '../../../testing/watchBackKey';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('the back key leaves a payment’s page for the booking as it was, and the success for no pay button', async () => {
  const pressBackKey = watchBackKey();
  const { offer } = await newOffer();
  await server.control('answer', { path: `/offers/${offer.id}`, data: { default_payment_method: 'paypal' } });
  await openScreen('BookJobber', { offerId: offer.id });
  await press('Réserver');
  expect(openRoutes()).toEqual(['Main', 'BookJobber', 'WebView']);

  pressBackKey();
  expect(openRoutes()).toEqual(['Main', 'BookJobber']);
  expect(screen.getByText('Paypal')).toBeOnTheScreen();

  await press('Réserver');
  await answerBank(true);
  expect(screen.getByText(/Réservation effectuée/)).toBeOnTheScreen();
  pressBackKey();
  expect(openRoutes()).toEqual(['Main']);
});

test('a link leads from a bank’s page to an offer, and that one’s refusal back to it', async () => {
  const { id } = (await newOffer()).offer;
  await server.control('answer', { path: `/offers/${id}`, data: { default_payment_method: 'paypal' } });
  await openScreen('WebView', { url: 'https://bank.test/confirm', isPayment: true });
  await followLink(`redirections/customer_app/4/${id}`);
  await press('Réserver');
  await answerBank(false);
  expect(getCurrentRoute()).toMatchObject({ name: 'BookJobber', params: { offerId: id } });
});
