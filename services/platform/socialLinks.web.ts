import type * as phone from './socialLinks';

export const instagramAppLink: typeof phone.instagramAppLink = () => undefined;
export const facebookAppLink: typeof phone.facebookAppLink = () => undefined;
