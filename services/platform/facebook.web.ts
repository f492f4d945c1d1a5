import type * as phone from './facebook';

export const canSignInWithFacebook: typeof phone.canSignInWithFacebook = () => false;
export const startFacebook: typeof phone.startFacebook = async () => {};
export const facebookToken: typeof phone.facebookToken = async () => null;
