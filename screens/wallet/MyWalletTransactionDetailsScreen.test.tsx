import { screen } from '@testing-library/react-native';
import { getCurrentRoute } from '../../services/navigation';
import { openScreen, press, server } from '../../testing/openScreen';

const details = {
  id: 7,
  total: 52,
  jobber: { id: 502, first_name: 'Karim', avatar: null },
  price_informations: { jobber_price: 50, taxes: 0, fees: 6, voucher_code: 'ETE', voucher_amount: 4, fees_discount: 2 },
  payment_informations: { cesu: 0, wallet: 5, price_paid: 45, payment_method: 'paypal' },
  refund_informations: { reserved_amount: 48, fees: 3 },
  documents: [{ name: 'Facture', url: 'https://kavoro.test/7.pdf' }],
  rateable: true,
};

const open = async (type: string, state: string) => {
  const additional_informations = { state, job_id: 3, job_title: 'Étagère', initial_duration: '2h', duration: '3h' };
  await server.control('answer', {
    path: `/wallet/7/details_${type}`,
    body: { data: { ...details, additional_informations } },
  });
  await openScreen('MyWalletTransactionDetails', { transactionId: 7, type });
};

test.each([
  [
    'offer',
    'paid',
    ['Code promo : ETE', '-4 €', '7 €', 'Payé par Paypal', 'Évaluation', '2h', '3h'],
    ['Charges sociales', 'Payé en CESU'],
  ],
  [
    'offer',
    'canceled',
    ['Annulé', 'Remboursé sur votre cagnotte', 'Frais de service retenus'],
    ['Détails du prix', 'Documents', 'Évaluation'],
  ],
  ['offer', 'pending', ['Payé'], ['Détails du prix', 'Détails du remboursement']],
  ['direct_payment', 'paid', ['Détails du prix', 'Documents'], ['Évaluation']],
  ['subscription_payment', 'canceled', ['Annulé'], ['Détails du paiement', 'Détails du remboursement', '2h']],
])('what shows of a transaction of type %s in state %s', async (type, state, shown, absent) => {
  await open(type, state);
  expect([...shown, ...absent].filter((text) => screen.queryByText(text))).toEqual(shown);
});

test.each([
  ['offer', 'Étagère', 'MyJobDetails', { jobId: 3, jobName: 'Étagère' }],
  ['direct_payment', 'Étagère', 'KavoroDirectMyRelation', { relationId: 3 }],
  ['offer', 'Facture', 'PdfViewer', { url: details.documents[0]?.url, showShare: true, documentName: 'transaction_7' }],
  ['offer', /Ajouter une évaluation/, 'MyJobRateJobber', { offerId: 7, fromHome: true }],
])('in a transaction of type %s, "%s" opens %s', async (type, button, name, params) => {
  await open(type, 'paid');
  // The stand-in doesn't know these records, and its 404 would lead home.
  server.setReachable(false);
  await press(button);
  expect(getCurrentRoute()).toMatchObject({ name, params });
});
