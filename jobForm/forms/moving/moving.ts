import type { CategoryForms } from '../../categoryForm';
import { useApplianceMoveForm } from './useApplianceMoveForm';
import { useFurnitureMoveForm } from './useFurnitureMoveForm';
import { useRemovalForm } from './useRemovalForm';
import { useTruckForm } from './useTruckForm';

export const moving: CategoryForms = {
  3018: { version: 2, useForm: useRemovalForm },
  3014: { version: 2, useForm: useRemovalForm },
  3020: { version: 2, useForm: useTruckForm },
  3003: { version: 2, useForm: useFurnitureMoveForm },
  3004: { version: 2, useForm: useApplianceMoveForm },
};
