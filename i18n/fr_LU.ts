import type { TranslationTable } from './table';

export const fr_LU: TranslationTable = {
  'guarantees.security':
    "100% des profils jobbers sont vérifiés par nos équipes : photo de profil, carte d’identité, sécurité sociale, compte bancaire national.\n\nLes professionnels doivent également transmettre leur numéro d'inscription au registre de commerce et des sociétés (n° RCS) et attestent d’une assurance professionnelle.",
  'professorDegree.primary.name': 'Enseignement primaire',
  'professorDegree.secondary.name': 'Enseignement secondaire',
  'professorStatus.student_primary.name': 'Étudiant (école primaire)',
  'professorStatus.student_secondary.name': 'Étudiant (école secondaire)',
};
