import type { CategoryForms } from '../../categoryForm';
import { useCareForm } from './useCareForm';

const care = { version: 1.1, useForm: useCareForm };

export const children: CategoryForms = {
  9001: care,
  9002: care, // after school
};
