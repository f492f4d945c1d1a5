import type { FormGiven } from '../../categoryForm';
import { useSurfaceForm } from '../../rows/useSurfaceForm';

/** Three square metres an hour. */
const surfaces = Array.from({ length: 20 }, (_, index) => ({ value: index + 1, label: `${3 * (index + 1)} m²` }));

export const useParquetForm = (given: FormGiven) =>
  useSurfaceForm({ ...given, question: 'Quelle est la surface à poser ?', surfaces, asksJobbers: true });
