import type { CategoryForms } from '../../categoryForm';
import { freeText } from '../../rows/families';
import { useCleanUpForm } from './useCleanUpForm';
import { useCourseForm } from './useCourseForm';
import { usePrinterForm } from './usePrinterForm';

const ownWords = { version: 1, hours: 2, isOtherType: true, countsJobbers: true };

export const computing: CategoryForms = {
  6008: freeText(ownWords), // an internet box
  6010: { version: 1, useForm: usePrinterForm },
  6011: { version: 1, useForm: useCourseForm },
  6012: { version: 1, useForm: useCleanUpForm },
  6099: freeText({ ...ownWords, isUntitled: true }),
};
