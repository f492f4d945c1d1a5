import { SupportRating as YesOrNo } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';

/** Asks whether an article has helped, then thanks. */
export const SupportRating = (props: Omit<ComponentProps<typeof YesOrNo>, 'strong'>) => <YesOrNo {...props} strong />;
