import { t } from '../services/localizer';
import type { CategoryId } from './categories';
import { categoryName } from './categoryName';
import { SUBJECTS_SUB_CATEGORIES } from './subjects';

/** A category's name, which for a tutoring subject also says that it is about lessons. */
export const getCategoryTranslation = (id: CategoryId) => {
  const name = categoryName(id);
  return SUBJECTS_SUB_CATEGORIES.includes(String(id)) ? `${t('categories.29.name')} : ${name}` : name;
};
