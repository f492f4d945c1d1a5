import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { getCurrentRoute } from '../../services/navigation';
import type { Job, Offer } from '../../store/actions/jobs';
import { openPart, press, server } from '../../testing/openScreen';
import { JobCard } from './JobCard';

const offer = (id: number, more?: Partial<Offer>) =>
  ({ id, price: 64, jobber: { first_name: `Jobber ${id}`, rate: 4.5, rates_count: 2 }, ...more }) as Offer;
const draw = (props: ComponentProps<typeof JobCard>) =>
  openPart(() => <JobCard jobbersRemainingCount={1} {...props} />);

test.each([
  [{ state: 'paid', paid_at: '2027-03-12' }, 'Payé', 'Le paiement a été effectué • 12/03/2027'],
  [{ state: 'canceled', canceled_at: '2027-03-14' }, 'Annulé', 'Le paiement a été remboursé • 14/03/2027'],
  [{ state: 'paid', paid_at: null }, 'Payé', 'Le paiement a été effectué'],
] as const)('a booking %j leads to its transaction', async (booking, tag, line) => {
  await draw({ acceptedOffers: [offer(7, booking)] });
  screen.getByText(tag);
  screen.getByText(line);
  // The server knows no such transaction, and would send the customer home.
  server.setReachable(false);
  await press('Voir le détails de la transaction');
  expect(getCurrentRoute()?.params).toEqual({ transactionId: 7, type: 'offer' });
});

test('an unpaid booking has no payment line, and an unknown price is left out', async () => {
  await draw({ acceptedOffers: [offer(7, { state: 'selected', price: undefined })] });
  screen.getByText('Réservé');
  expect(screen.queryByText(/paiement|€/)).toBeNull();
});

test('the latest three offers show their faces; the list keeps its order', async () => {
  const pendingOffers = [3, 9, 5, 7, 1].map((id) => offer(id));
  await draw({ pendingOffers });
  screen.getByText('Vous avez reçu 5 offres');
  screen.getByText('+2', { includeHiddenElements: true });
  const faces = screen.UNSAFE_root.findAll(({ props }) => props.name?.startsWith('Jobber'), { deep: false });
  expect(faces.map(({ props }) => props.name)).toEqual(['Jobber 9', 'Jobber 7', 'Jobber 5']);
  expect(pendingOffers.map(({ id }) => id)).toEqual([3, 9, 5, 7, 1]);
});

test.each([{ isTerminated: true }, { jobbersRemainingCount: 0 }])('with %j no offer waits', async (props) => {
  await draw({ jobTitle: 'Ma haie', pendingOffers: [offer(1)], ...props });
  screen.getByText('Ma haie');
  expect(screen.queryByText(/Vous avez reçu/)).toBeNull();
});

test.each([
  [null, /à Lyon la première offre arrive généralement sous 9 minutes/],
  [{ first_name: 'Karim', private_job_time_remaining: '3 heures' }, /à tous les prestataires dans 3 heures/],
])('the wait for a first offer, sent privately to %j', async (jobber, notice) => {
  await draw({ city: 'Lyon', timeToFirstOffer: '9 minutes', privateJobber: jobber as Job['private_jobber'] });
  screen.getByText(notice);
  expect(!!screen.queryByText('Privé')).toBe(!!jobber);
});
