import type { CategoryForms } from '../../categoryForm';
import { useSittingForm } from './useSittingForm';
import { useWalkingForm } from './useWalkingForm';

const sitting = { version: 1, useForm: useSittingForm };

export const pets: CategoryForms = {
  5006: sitting, // dogs
  5007: sitting, // cats
  5008: { version: 1, useForm: useWalkingForm },
  5009: sitting, // other animals
};
