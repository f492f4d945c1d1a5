import { fr } from './fr';

export type { CodeKey, OpenTextKey, TextKey, TextValues } from './table';

/** French is the end of every locale's chain; the other tables load when a customer's locale needs them. */
export const tables = {
  fr,
  fr_CH: () => import('./fr_CH').then((table) => table.fr_CH),
  fr_BE: () => import('./fr_BE').then((table) => table.fr_BE),
  fr_LU: () => import('./fr_LU').then((table) => table.fr_LU),
  nl: () => import('./nl').then((table) => table.nl),
};
