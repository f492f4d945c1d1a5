import type { Customer } from '../customers/customer';
import { yearOf } from '../customers/vipStatus';
import { askForDateChange, dateChangeForm } from '../jobs/dateChanges';
import { expectAnswer, say } from '../jobs/discussions';
import { commentAsCustomer } from '../jobs/jobs';
import { cancel, jobberCancels } from '../jobs/offers';
import { addDays, DAY, dayOf } from '../server/calendar';
import { newId } from '../server/newId';
import { rated, storyOf } from './story';

/** A year of requests, created through the marketplace's normal rules. */
export const liveWithJobs = (customer: Customer) => {
  const { clock, jobPhotos } = customer;
  const { today, daysAgo, post, offerBy, reserve, settle } = storyOf(customer);

  const move = post(340, 8, {
    category: 3014,
    title: 'Aide au déménagement',
    description: 'Un deux-pièces au 3e étage avec ascenseur, vers la rue Mercière. Le camion est déjà loué.',
    nb_jobbers: 2,
    nb_hours: 4,
    start_hour: 8.5,
    address_name: '27 rue des Lilas, 69003 Lyon',
    destination_address_name: customer.details.address,
    property_type: 'apartment',
    floor: 3,
    lift: true,
  });
  reserve(339, move, 514);
  reserve(339, move, 520);
  settle(
    331,
    move,
    514,
    0,
    rated(5, 'Une armoire bretonne descendue sans une égratignure. Merci !', { badge: 'careful' }),
  );
  settle(331, move, 520, 0, rated(5, 'Efficace et de bonne humeur malgré la pluie.', { badge: 'kind' }));

  const wardrobe = post(210, 4, {
    category: 1001,
    title: 'Monter une armoire PAX',
    description: 'Deux caissons et des portes coulissantes, encore dans leurs cartons.',
    nb_hours: 3,
  });
  reserve(209, wardrobe, 517);
  const late = { improvments: ['speed'], private_note: null };
  settle(205, wardrobe, 517, 0.5, rated(4, 'Très bon montage, une demi-heure de plus que prévu.', late));

  const cleaning = post(150, 6, { category: 4011, title: 'Ménage de printemps', nb_hours: 4, start_hour: 9 });
  reserve(149, cleaning, 502, { tax: true });
  settle(143, cleaning, 502, 0, rated(5, 'Les vitres n’ont jamais été aussi propres.', { badge: 'careful' }));

  const router = post(95, 5, {
    category: 6008,
    title: 'Installer une box',
    description: 'La fibre est déjà raccordée.',
  });
  const first = reserve(94, router, 516);
  daysAgo(93, () => jobberCancels(customer, first, 'Bonjour, je suis malade et je dois annuler. Toutes mes excuses.'));
  reserve(92, router, 521);
  settle(
    89,
    router,
    521,
    0,
    rated(5, 'Remplaçant trouvé le lendemain, wifi dans toutes les pièces.', { badge: 'advice' }),
  );

  // Of all these, one counts towards this year's VIP status, on whatever day the demo starts.
  customer.servicesIn = { [yearOf(customer)]: 1 };

  const lawn = post(44, 6, {
    category: 2001,
    title: 'Tondre la pelouse',
    description: 'Environ 80 m², chez mes parents.',
  });
  const mower = reserve(43, lawn, 520);
  daysAgo(41, () => cancel(customer, mower, false, {}));

  const closed = post(30, 9, { category: 1062, title: 'Réparer un vélo', description: 'La chaîne saute.' });
  daysAgo(27, () => {
    closed.closedAt = clock.now();
  });

  const catSitting = post(14, 3, {
    category: 5007,
    title: 'Garder Moka pendant notre absence',
    description: 'Un chat de six ans, calme. Une visite par jour suffit.',
    nb_hours: 3,
    start_hour: null,
    end_date: addDays(dayOf(today), -8),
  });
  reserve(13, catSitting, 508);
  settle(7, catSitting, 508);

  const hedge = post(6, 5, { category: 2002, title: 'Tailler la haie de la cour', nb_hours: 3, start_hour: 14 });
  reserve(5, hedge, 522);

  const lesson = post(3, 6, {
    category: 10001,
    title: 'Cours de maths pour Zoé',
    description: 'Elle est en quatrième et bute sur les fractions.',
    nb_hours: 1.5,
    start_hour: 17.5,
    frequency: 'once_per_week',
  });
  const teacher = reserve(2.9, lesson, 523);
  daysAgo(2, () => {
    const { availabilities } = dateChangeForm(customer, lesson, lesson.date);
    // The earliest hour on offer, which the jobber then refuses as too early.
    const early = Object.entries(availabilities).find(([, hours]) => hours[0] === 8);
    if (early)
      askForDateChange(customer, lesson, { date: early[0], start_hour: 8, comment: 'Le matin serait possible ?' });
  });
  daysAgo(0.05, () => {
    say(customer, teacher.discussion, { author: 'customer', body: 'Faut-il prévoir une calculatrice ?' });
    expectAnswer(customer, teacher.discussion, 'calculatrice ?');
  });

  post(0.12, 4, {
    category: 1014,
    title: 'Changer une chasse d’eau',
    description: 'Elle coule en continu.',
    private_jobber_id: 517,
  });

  const photos = ['livingRoom', 'bulb'].map((name) => {
    const id = newId();
    jobPhotos.set(id, `/pictures/jobs/${name}.png`);
    return id;
  });
  const lights = post(0.04, 2, {
    category: 1006,
    title: 'Poser deux luminaires',
    description: 'Une suspension dans le salon et un plafonnier dans la chambre, hauteur sous plafond 2,80 m.',
    photos: [...photos, null],
  });
  daysAgo(0.03, () => {
    commentAsCustomer(customer, lights, 'Bonjour, il ne manque que les chevilles.');
    offerBy(lights, 518).taken = true;
  });
  clock.catchUp(today);

  const seen = today - DAY * 1000;
  for (const discussion of customer.discussions) {
    discussion.readAt = Math.max(seen, discussion === teacher.discussion ? 0 : today - (DAY / 24) * 1000);
  }
};
