import type { Customer } from '../customers/customer';
import { askForDateChange, dateChangeForm } from '../jobs/dateChanges';
import { write } from '../jobs/discussions';
import { comment } from '../jobs/jobs';
import { jobberCancels } from '../jobs/offers';
import { addDays } from '../server/calendar';
import { rated, storyOf } from './story';

const LONG_CONVERSATION = 500;
const SMALL_TALK = [
  'Le mur du fond prendra deux couches.',
  'D’accord. Et pour les plinthes ?',
  'Un léger ponçage suffira.',
  'Très bien, merci !',
];
const MANY_COMMENTS = 24;
const QUESTIONS = ['Fournissez-vous la peinture ?', 'Peut-on se garer dans la rue ?', 'La pièce sera-t-elle vide ?'];
const ANSWERS = ['Oui, elle est achetée.', 'Oui, sans difficulté.', 'Il restera le canapé.'];

/** Whatever can happen in a conversation, and a rating that can still be edited. */
export const liveWithConversations = (customer: Customer) => {
  const { today, daysAgo, post, reserve, settle } = storyOf(customer);

  const shelves = post(12, 4, { category: 1001, title: 'Monter une bibliothèque' });
  const fitter = daysAgo(11, () => shelves.offers[0]!.jobber.id);
  reserve(11, shelves, fitter);
  settle(7, shelves, fitter, 0, rated(5, 'Tout est d’aplomb, merci !', { badge: 'careful' }));

  // Three painters: much talk, a date change that nobody answered, and one who cancelled.
  const painting = post(6, 12, { category: 1007, title: 'Repeindre le salon', nb_jobbers: 3, start_hour: 9.5 });
  const painters = daysAgo(5.9, () => painting.offers.slice(0, 3));
  for (let index = 0; index < MANY_COMMENTS; index += 1) {
    const asker = index % 2 ? null : painting.offers[(index / 2) % painting.offers.length]!;
    const body = (asker ? QUESTIONS : ANSWERS)[Math.floor(index / 2) % QUESTIONS.length]!;
    daysAgo(5.8 - index / 100, () => comment(customer, painting, asker, body));
  }
  for (const { jobber } of painters) reserve(5, painting, jobber.id);
  const { discussion, jobber: painter } = painters[0]!;
  for (let index = 0; index < LONG_CONVERSATION; index += 1) {
    const said = { author: index % 2 ? ('customer' as const) : painter, body: SMALL_TALK[index % SMALL_TALK.length]! };
    daysAgo(4.9 - index / 500, () => write(customer, discussion, said));
  }
  daysAgo(3, () => {
    const { availabilities } = dateChangeForm(customer, painting, addDays(painting.date, 7));
    const [date, hours] = Object.entries(availabilities).findLast(([, free]) => free.length)!;
    askForDateChange(customer, painting, { date, start_hour: hours.at(-1)!, comment: 'Plus tard, si possible ?' });
    discussion.messages[0]!.change!.status = 'expired';
  });
  daysAgo(1, () => jobberCancels(customer, painters[2]!, 'Je me suis blessé à la main, je dois annuler. Désolé.'));
  daysAgo(0.1, () => write(customer, discussion, { author: painter, body: 'Le nuancier (www.kavoro.test/teintes).' }));

  // A jobber who hasn't said a word.
  const mirror = post(2, 6, { category: 1035, title: 'Accrocher un miroir' });
  const silentOne = daysAgo(1.9, () => mirror.offers[1]!.jobber.id);
  const silent = reserve(1.9, mirror, silentOne).discussion;
  daysAgo(0.09, () => {
    silent.messages = [];
    write(customer, silent, { author: 'assistant', body: 'Bonjour ! Vous pouvez écrire ici à votre prestataire.' });
    write(customer, silent, { author: 'customer', body: 'Bonjour, le code de l’immeuble est 4812.' });
  });

  // A discussion that nobody has joined.
  const tap = post(0.08, 5, { category: 1014, title: 'Réparer une chasse d’eau' });
  daysAgo(0.07, () => {
    const empty = Object.assign(tap.offers[1]!.discussion, { jobbers: [] });
    write(customer, empty, { author: 'assistant', body: 'Votre prestataire vous rejoindra ici une fois réservé.' });
  });

  customer.clock.catchUp(today);
  for (const one of customer.discussions) one.readAt = today;
};
