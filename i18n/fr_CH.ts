import type { TranslationTable } from './table';

export const fr_CH: TranslationTable = {
  'guarantees.insurance':
    'Toutes les prestations de services qui sont validées et payées en intégralité sur Kavoro (ex Tornelo) sont couvertes par notre assurance %{insurance}, qu’il s’agisse de dommages corporels ou matériels occasionnés chez vous. Retrouvez toutes les informations sur ',
  'guarantees.security':
    "100% des profils jobbers sont vérifiés par nos équipes : photo de profil, carte d’identité, sécurité sociale, compte bancaire national.\n\nLes professionnels doivent également transmettre leur numéro d'inscription au registre du commerce de leur canton (n°IDE) et attestent d’une assurance professionnelle.",
  'influencerInformation.description':
    'Chaque service est une expérience unique, partagez la vôtre sur Instagram et/ou sur Facebook avec le tag %{handle} et gagnez 5 CHF pour votre prochain service.',
  'influencerInformation.headerTitle': 'Réservez, Partagez, Gagnez 5 CHF',
  'influencerInformation.nb':
    'NB: Sachez que votre post est susceptible d’être partagé sur nos réseaux sociaux Ce service n’est valable qu’une seule fois par client. \nVos 5 CHF seront comptabilisés une fois que votre post sera modéré par notre équipe.',
  'influencerInformation.paragraph3.description':
    'Pour recevoir vos 5 CHF il faut vous abonner à notre compte Instagram et/ou aimer notre page Facebook. Il faudra ensuite partager votre expérience en nous mentionnant avec le tag %{handle}. Les 5 CHF seront crédités dans un délai de 48h directement dans votre cagnotte.',
  'influencerInformation.paragraph3.title': 'Comment recevoir mes 5 CHF',
  'majInfos.190.title3': 'Gagnez des centaines de Francs par mois',
  'shareKavoroToFriend.description':
    'Invitez vos amis : offrez leur 3 CHF à utiliser sur leur premier service et récoltez 5% du montant de toutes leurs prestations, à vie.',
  'number.currency.format.delimiter': "'",
  'number.currency.format.format': '%n %u',
  'number.currency.format.precision': '2',
  'number.currency.format.separator': '.',
  'number.currency.format.unit': 'CHF',
  'number.format.delimiter': "'",
  'number.format.precision': '2',
  'number.format.separator': '.',
};
