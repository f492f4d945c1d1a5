import { Rating } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { t } from '../../services/localizer';

/** A jobber's average with the number of ratings; nothing while that number isn't known. */
export const JobberRating = ({ nbRates, ...rating }: Omit<ComponentProps<typeof Rating>, 'rightCaption'>) =>
  typeof nbRates === 'number' && (
    <Rating {...rating} nbRates={nbRates} rightCaption={t('jobberRate.nbRate', { count: nbRates })} />
  );
