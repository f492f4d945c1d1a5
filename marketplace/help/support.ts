import type { ContactReason } from '../../store/actions/help';
import type { Customer } from '../customers/customer';
import { notify } from '../customers/notifications';
import { paperUrl } from '../files/documents';
import { DAY } from '../server/calendar';
import { newId } from '../server/newId';
import { Refusal } from '../server/protocol';
import type { Attachment, Ticket } from './records';

const SECONDS_TO_ANSWER = 6;
/** A ticket without new messages for this long is marked as solved. */
const SECONDS_UNTIL_SOLVED = 4 * DAY;
const SECONDS_UNTIL_CLOSED = 20 * DAY;

const AGENTS = [
  { name: 'Julie', avatar: '/pictures/people/25.png' },
  { name: 'Hugo', avatar: '/pictures/people/13.png' },
];

const damageForm = {
  title: 'Déclaration de sinistre',
  lines: [
    'À compléter et à nous renvoyer dans cette conversation, avec les photos des dégâts.',
    '',
    'Date et heure du service :',
    '',
    'Objet abîmé, marque et année d’achat :',
    '',
    'Ce qui s’est passé :',
    '',
    'Montant estimé de la réparation :',
  ],
};

interface Subject {
  title: string;
  answer: string;
  attachments?: () => Attachment[];
}

const SUBJECTS: Record<ContactReason, Subject> = {
  cancellation: {
    title: 'Annulation',
    answer:
      'Vous pouvez annuler depuis votre demande, en choisissant le prestataire réservé.<br><br>Le montant remboursé rejoint votre cagnotte <b>aussitôt</b>. Souhaitez-vous que je m’en charge ?',
  },
  damage_malfunction: {
    title: 'Sinistre ou malfaçon',
    answer:
      'Je regrette ce qui est arrivé. Votre service est couvert par notre assurance.<br><br>Pour ouvrir le dossier, il me faut :<ul><li>deux ou trois photos ;</li><li>la facture de l’objet, si vous l’avez ;</li><li>le formulaire ci-joint.</li></ul>',
    attachments: () => [
      { file_name: 'declaration-de-sinistre.pdf', file_url: paperUrl(damageForm), thumbnail_url: null },
    ],
  },
  payment: {
    title: 'Paiement',
    answer:
      'J’ai regardé votre compte : le paiement est bien enregistré et le prestataire sera payé quand vous aurez confirmé la fin du service.<br><br>Si votre banque affiche deux lignes, la première est une <b>empreinte</b> qui disparaîtra sous trois jours.',
  },
  administrative_documents: {
    title: 'Documents administratifs',
    answer:
      'Vos factures se trouvent dans le détail de chaque transaction, et vos attestations fiscales dans le menu.<br><br>De quel document avez-vous besoin exactement ?',
  },
  use: {
    title: 'Utilisation de Kavoro',
    answer:
      'Merci pour votre message ! Pouvez-vous me dire quelle page vous pose problème ?<br><br>Une capture d’écran m’aiderait beaucoup : touchez le bouton « + » à gauche du message.',
  },
  tax_credit: {
    title: "Crédit d'impôt",
    answer:
      'Seuls les services déclarés ouvrent droit au crédit d’impôt. L’attestation de l’année est disponible au printemps, avant la déclaration de revenus.<br><br>Vous pouvez activer la déclaration <b>au moment de réserver</b>.',
  },
  other: {
    title: 'Autre demande',
    answer:
      'Merci de nous avoir écrit. J’ai transmis votre message à la bonne équipe et je reviens vers vous aujourd’hui.',
  },
};

export const REASONS = Object.keys(SUBJECTS) as ContactReason[];

const FOLLOW_UPS = [
  'Merci pour ces précisions, je m’en occupe tout de suite.',
  'C’est fait ! Dites-moi si tout vous semble en ordre.',
  'Avec plaisir. Je laisse la conversation ouverte quelques jours, au cas où.',
];

export const ticketOf = ({ tickets }: Customer, id: unknown) => {
  const ticket = tickets.find((one) => one.id === Number(id));
  if (!ticket) throw new Refusal("Cette demande d'assistance n'existe plus", 404);
  return ticket;
};

export const unreadTicketMessages = ({ tickets }: Customer) => tickets.reduce((sum, { unread }) => sum + unread, 0);

export const isSettled = ({ status }: Ticket) => status === 'solved' || status === 'closed';

const setStatusUnlessWritten = (customer: Customer, ticket: Ticket, status: Ticket['status'], seconds: number) => {
  const { length } = ticket.comments;
  customer.clock.after(seconds, () => {
    if (ticket.comments.length === length) ticket.status = status;
  });
};

const answerAs = (customer: Customer, ticket: Ticket, html: string, attachments: Attachment[] = []) => {
  ticket.agent ??= AGENTS[ticket.id % AGENTS.length];
  ticket.comments.push({ at: customer.clock.now(), isAgent: true, html, attachments });
  ticket.status = 'pending';
  ticket.unread += 1;
  notify(customer, 'Le service client vous a répondu', 'ticket', ticket.id);
  setStatusUnlessWritten(customer, ticket, 'solved', SECONDS_UNTIL_SOLVED);
  setStatusUnlessWritten(customer, ticket, 'closed', SECONDS_UNTIL_CLOSED);
};

const escaped = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/\n/g, '<br>');

const write = ({ clock }: Customer, ticket: Ticket, body: string, attachments: Attachment[]) => {
  ticket.comments.push({ at: clock.now(), isAgent: false, html: escaped(body), attachments });
  ticket.status = 'open';
};

export const openTicket = (customer: Customer, reason: ContactReason, body: string, attachments: Attachment[] = []) => {
  const { title, answer, attachments: enclosed } = SUBJECTS[reason];
  const openedAt = customer.clock.now();
  const ticket: Ticket = { id: newId(), title, status: 'open', openedAt, agent: null, comments: [], unread: 0 };
  write(customer, ticket, body, attachments);
  customer.tickets.unshift(ticket);
  const greeting = `Bonjour ${escaped(customer.details.first_name)},<br><br>`;
  customer.clock.after(SECONDS_TO_ANSWER, () => answerAs(customer, ticket, greeting + answer, enclosed?.()));
  return ticket;
};

export const replyTo = (customer: Customer, ticket: Ticket, body: string, attachments: Attachment[] = []) => {
  if (ticket.status === 'closed') throw new Refusal("Cette demande d'assistance est résolue");
  write(customer, ticket, body, attachments);
  const followUp = FOLLOW_UPS[ticket.comments.filter(({ isAgent }) => isAgent).length % FOLLOW_UPS.length]!;
  customer.clock.after(SECONDS_TO_ANSWER, () => answerAs(customer, ticket, followUp));
};
