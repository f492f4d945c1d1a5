import { navigationRef } from '../services/navigation';

/** The route keys of the forms whose request has been sent, and not refused. */
export const postedForms = new Set<string>();

export const openFormKey = () =>
  navigationRef.current?.getRootState()?.routes.find(({ name }) => name === 'JobFormBeta')?.key;
