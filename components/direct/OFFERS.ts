import type { DirectPlan } from '../../store/actions/direct';

/** The plans of direct employment. Their prices come from the server. */
export const OFFERS: Record<DirectPlan, { name: string }> = {
  direct_basic: { name: 'Basic' },
  direct_plus: { name: 'Plus' },
};
