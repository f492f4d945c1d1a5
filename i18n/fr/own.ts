import type { Texts } from '../texts';

/** What this app adds to the agreed wording. Each of these texts is in use. */
export const own = {
  'applePay.book': 'Réserver avec Apple Pay',
  'applePay.pay': 'Payer avec Apple Pay',
  'booking.alreadyBooked': 'Vous avez déjà réservé cette offre.',
  'booking.taken': 'Cette offre ne peut plus être réservée.',
  'changeDate.alreadyPending': 'Votre demande de changement de date attend encore une réponse.',
  'codeReader.askBrowserForAccess': "Autorisez l'appareil photo pour ce site dans votre navigateur, puis réessayez.",
  'codeReader.openSettings': 'Ouvrir les réglages',
  'codeReader.unavailable': "L'appareil photo ne répond pas. Vérifiez qu'il n'est pas utilisé ailleurs.",
  'confirmCode.field': 'Code à %{digits} chiffres',
  'contact.unreadableFile': 'Le fichier %{name} est illisible : il a été retiré de votre message.',
  'jobDate.isPast': 'Le moment choisi est passé. Choisissez une autre date ou une autre heure.',
  'device.noStorage': 'Connexion impossible : le stockage de cet appareil est plein ou bloqué.',
  'lostScreen.back': 'Retour',
  'lostScreen.retry': 'Réessayer',
  'lostScreen.title': "Cette page n'a pas pu s'ouvrir. Vérifiez votre connexion internet et réessayez.",
  'notifications.none': 'Aucune notification',
  'page.refresh': 'Actualiser',
  'payment.about': 'En savoir plus : %{subject}',
  'payment.changed': 'Le prix ou la carte enregistrée a changé. Vérifiez, puis validez à nouveau.',
  'photos.notSent': "Une photo n'a pas pu être envoyée.",
  'profile.stars': '%{rate} sur 5',
  'referral.copied': 'Votre invitation est copiée : collez-la dans un message.',
  'referral.noContacts':
    'Ce navigateur ne donne pas accès à vos contacts. Revenez en arrière et choisissez « Partager ».',
  'sample.email': 'camille@exemple.fr',
  'sample.firstName': 'Camille',
  'sample.lastName': 'Moreau',
  'viewer.openDocument': 'Ouvrir le document',
  'viewer.openWindow': 'Ouvrir dans une autre fenêtre',
  'viewer.paymentPageFailed':
    "La page de paiement n'a pas pu s'afficher. Si vous aviez déjà confirmé, vérifiez où en est votre paiement avant de recommencer.",
  'viewer.photo': 'Photo %{number}',
  'viewer.photoOf': 'Photo de %{name}',
  'viewer.share': 'Partager',
} as const satisfies Texts;
