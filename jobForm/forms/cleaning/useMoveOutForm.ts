import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { useSurfaceForm } from '../../rows/useSurfaceForm';

/** From 35 to 195 m² every ten, each taking half an hour more than the one before. */
const surfaces = ['< 35 m²', ...Array.from({ length: 17 }, (_, index) => `${35 + 10 * index} m²`), '> 195 m²'].map(
  (label, index) => ({ label, value: 2.5 + index / 2 }),
);

/** Cleaning before the keys are handed over. */
export const useMoveOutForm = (given: FormGiven) =>
  useSurfaceForm({
    ...given,
    question: t('request.step1'),
    label: t('categories.4001.nhSpecificTitle'),
    surfaces,
    countsJobbers: true,
  });
