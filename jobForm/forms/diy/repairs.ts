import type { CategoryForms } from '../../categoryForm';
import { freeText, hourPacks, hoursStepper } from '../../rows/families';
import { recommendedBy } from '../../rows/sentences';

/** Repairs, locks and draughts. */
export const repairs: CategoryForms = {
  1037: freeText({ version: 1, hours: 2 }),
  1062: hourPacks({
    version: 1,
    hours: [1.5, 2, 2.5],
    popular: 1,
    examples: ['problème de pneus, chaîne', 'roue voilée, dérailleur', 'fourche à suspensions'],
  }),
  1063: hoursStepper({
    version: 1.1,
    hours: 1,
    hoursTitle: recommendedBy('categories.1063.step1.title2'),
    countsJobbers: true,
  }),
  1065: hoursStepper({
    version: 1.1,
    hours: 1,
    hoursTitle: recommendedBy('categories.1065.step1.title2'),
    countsJobbers: true,
  }),
  1064: hoursStepper({
    version: 1.1,
    hours: 1,
    hoursTitle: recommendedBy('categories.1064.step1.title2'),
    countsJobbers: true,
  }),
  1042: hourPacks({
    version: 1.1,
    hours: [1.5, 2.5, 3.5],
    popular: 0,
    examples: ['Isoler 1 porte', 'Isoler 2 portes', 'Isoler 3 portes ou plus'],
  }),
  1044: hourPacks({
    version: 1.1,
    hours: [2, 3, 4],
    popular: 0,
    examples: ['Isoler 1 à 2 fenêtres', 'Isoler 3 à 4 fenêtres', 'Isoler 5 fenêtres ou plus'],
  }),
};
