import type { own as french } from '../fr/own';

export const own: Record<keyof typeof french, string> = {
  'applePay.book': 'Boeken met Apple Pay',
  'applePay.pay': 'Betalen met Apple Pay',
  'codeReader.askBrowserForAccess': 'Geef deze site in uw browser toegang tot de camera en probeer het opnieuw.',
  'codeReader.openSettings': 'Instellingen openen',
  'codeReader.unavailable': 'De camera reageert niet. Controleer of hij niet elders wordt gebruikt.',
  'comingSoon.back': 'Terug',
  'comingSoon.description': 'We werken er met zorg aan: deze pagina komt in een volgende versie van de app.',
  'comingSoon.title': 'Binnenkort beschikbaar',
  'jobForm.dayIsPast': 'De gekozen dag is voorbij. Ga terug en kies een andere dag.',
  'device.noStorage': 'Inloggen lukt niet: de opslag van dit apparaat is vol of geblokkeerd.',
  'lostScreen.back': 'Terug',
  'confirmCode.field': 'Code van %{digits} cijfers',
  'lostScreen.retry': 'Opnieuw proberen',
  'lostScreen.title': 'Deze pagina kon niet worden geopend. Controleer uw internetverbinding en probeer het opnieuw.',
  'page.refresh': 'Vernieuwen',
  'payment.about': 'Meer weten: %{subject}',
  'sample.email': 'sanne@voorbeeld.nl',
  'sample.firstName': 'Sanne',
  'sample.lastName': 'de Vries',
  'viewer.openDocument': 'Document openen',
  'viewer.openWindow': 'In een ander venster openen',
  'viewer.paymentPageFailed':
    'De betaalpagina kon niet worden getoond. Had u al bevestigd? Controleer dan eerst de status van uw betaling.',
  'viewer.share': 'Delen',
};
