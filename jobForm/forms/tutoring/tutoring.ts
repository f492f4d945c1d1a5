import type { CategoryForms } from '../../categoryForm';
import { useTutoringForm } from './useTutoringForm';

const SUBJECTS = Array.from({ length: 22 }, (_, index) => 10001 + index);
const lessons = { version: 1, useForm: useTutoringForm };

export const tutoring: CategoryForms = Object.fromEntries(SUBJECTS.map((id) => [id, lessons]));
