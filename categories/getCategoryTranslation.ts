import { codeText, t } from '../services/localizer';
import type { CategoryId } from './categories';
import { SUBJECTS_SUB_CATEGORIES } from './subjects';

/** A category's name, which for a tutoring subject also says that it is about lessons. */
export const getCategoryTranslation = (id: CategoryId) => {
  const name = codeText(`categories.${id}.name`);
  return SUBJECTS_SUB_CATEGORIES.includes(String(id)) ? `${t('categories.29.name')} : ${name}` : name;
};
