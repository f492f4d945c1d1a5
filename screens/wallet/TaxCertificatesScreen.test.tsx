import { screen } from '@testing-library/react-native';
import { getCurrentRoute } from '../../services/navigation';
import { openScreen, press, server } from '../../testing/openScreen';

const path = '/wallet/tax_certificates';

test('a certificate opens as a document', async () => {
  const url = 'https://kavoro.test/2023.pdf';
  await server.control('answer', { path, data: { tax_certificates: [{ name: '2023', url }] } });
  await openScreen('TaxCertificates');
  await press('2023');
  expect(getCurrentRoute()).toMatchObject({
    name: 'PdfViewer',
    params: { headerTitle: '2023', url, showShare: true, documentName: 'fiscale_2023' },
  });
});

test('only the server says that there is none', async () => {
  await server.control('fail', { path, status: 500 });
  await server.control('answer', { path, data: { tax_certificates: [] } });
  await openScreen('TaxCertificates');
  expect(screen.queryByText('Aucune attestation fiscale')).toBeNull();
  await press('Réessayer');
  expect(screen.getByText('Aucune attestation fiscale')).toBeVisible();
});
