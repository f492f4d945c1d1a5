import type { TranslationTable } from './table';

export const fr_BE: TranslationTable = {
  'guarantees.security':
    "100% des profils jobbers sont vérifiés par nos équipes : photo de profil, carte d’identité, sécurité sociale, compte bancaire national.\n\nLes professionnels doivent également transmettre leur numéro d'inscription à la Banque-Carrefour des Entreprises (BCE) et attestent d’une assurance professionnelle.",
  'number.currency.format.delimiter': ' ',
  'number.currency.format.format': '%n %u',
  'number.currency.format.precision': '2',
  'number.currency.format.separator': ',',
  'number.currency.format.unit': '€',
  'number.format.delimiter': ' ',
  'number.format.precision': '2',
  'number.format.separator': ',',
};
