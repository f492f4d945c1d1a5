import type * as phone from './socialLinks';

export const instagramLink: typeof phone.instagramLink = (account) => `https://www.instagram.com/${account}`;
export const facebookLink: typeof phone.facebookLink = ({ android }) => `https://www.facebook.com/${android}`;
