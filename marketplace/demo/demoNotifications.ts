import type { Customer } from '../customers/customer';
import { DAY } from '../server/calendar';
import { newId } from '../server/newId';

type Sent = [daysAgo: number, title: string, redirection: string, id?: number | string, pageTitle?: string];

/** The marketplace's own announcements: with them, the customer has a notification of every kind. */
export const receiveAnnouncements = (customer: Customer) => {
  const relation = customer.relations[0]?.id;
  const sent: Sent[] = [
    [1.2, 'Plus que quelques services avant votre statut VIP', 'vip'],
    [1.5, 'Le crédit d’impôt, comment ça marche ?', 'webview', '/site.fr/credit-impot?inapp=true', 'Crédit d’impôt'],
    [2.5, 'Une étagère attend toujours son mur ? Un jobber s’en charge', 'form', 1009],
    [3.5, 'Partagez votre expérience et gagnez 5 €', 'share_social_networks'],
    [4, 'Un nouveau document est disponible pour votre employée', 'direct_relation_documents', relation],
    [5, 'Votre cagnotte est prête pour votre prochain service', 'wallet'],
    [7, 'Votre attestation fiscale est disponible', 'tax_certificates'],
    [8, 'Découvrez les services du moment', 'home'],
    [9, 'Vos informations sont-elles à jour ?', 'profile'],
    [10, 'Tout savoir avant votre prochaine demande', 'external_webview', '/information/ce-que-vous-devez-savoir'],
    [12, 'Du nouveau dans l’historique de votre employée', 'direct_relation_actions', relation],
    [15, 'Retrouvez toutes vos conversations avec le service client', 'tickets'],
    [18, 'Une question ? Le centre d’aide a sûrement la réponse', 'help'],
    [22, 'Notre équipe vous répond six jours sur sept', 'contact'],
    [26, 'Retrouvez tous vos employés au même endroit', 'relations'],
    [35, 'Employez votre jobber préféré avec Kavoro Direct', 'kavoro_direct'],
    [45, 'Votre relation Kavoro Direct en un coup d’œil', 'direct_relation', relation],
  ];
  for (const [daysAgo, title, redirection, id = null, pageTitle = null] of sent) {
    customer.notifications.push({
      id: newId(),
      title,
      at: customer.clock.now() - daysAgo * DAY * 1000,
      viewed: true,
      read: true,
      redirection,
      redirection_id: id,
      redirection_title: pageTitle,
    });
  }
};
