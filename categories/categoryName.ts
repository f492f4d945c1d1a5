import { codeText } from '../services/localizer';
import type { CategoryId } from './categories';

/** Empty for a category that this version of the app doesn't know. */
export const categoryName = (id?: CategoryId | null) => codeText(`categories.${id}.name`);
