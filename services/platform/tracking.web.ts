import type * as phone from './tracking';

export const askTracking: typeof phone.askTracking = async () => true;
