import type { CategoryForm, CategoryForms } from './categoryForm';
import { children } from './forms/children/children';
import { cleaning } from './forms/cleaning/cleaning';
import { computing } from './forms/computing/computing';
import { diy } from './forms/diy/diy';
import { gardening } from './forms/gardening/gardening';
import { homeHelp } from './forms/homeHelp/homeHelp';
import { moving } from './forms/moving/moving';
import { smallMoves } from './forms/moving/smallMoves';
import { pets } from './forms/pets/pets';
import { tutoring } from './forms/tutoring/tutoring';

/** Every category that can be booked. */
const CategoriesDictionaryBeta: CategoryForms = {
  ...diy,
  ...gardening,
  ...moving,
  ...smallMoves,
  ...cleaning,
  ...pets,
  ...computing,
  ...homeHelp,
  ...children,
  ...tutoring,
};

/** A link or a notification can name anything. */
export const formOf = (category: number | string): CategoryForm | undefined =>
  Object.hasOwn(CategoriesDictionaryBeta, category) ? CategoriesDictionaryBeta[Number(category)] : undefined;
