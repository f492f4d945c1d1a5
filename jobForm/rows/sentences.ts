import { formatHours } from '../../services/time/hours';
import type { HalfHourDuration } from '../../store/actions/jobRequest';

// French in every locale.

export const HOW_MANY_HOURS = 'De combien d’heures de service avez-vous besoin ?';
/** The variant with a straight apostrophe, which some forms use. */
export const HOW_MANY_HOURS_PLAIN = "De combien d'heures de service avez-vous besoin ?";

/** Names the work in the question for its hours. */
export const recommendedFor = (work: string) => (duration: HalfHourDuration) =>
  `Nous vous recommandons ${formatHours(duration)} de service pour ${work}. Cela vous convient-il ?`;

export const NO_TILES = 'Les services impliquant du carrelage ne sont pas acceptés sur la plateforme.';
