import type * as phone from './facebook';

export const canSignInWithFacebook: boolean = false;
export const startFacebook: typeof phone.startFacebook = async () => {};
export const facebookToken: typeof phone.facebookToken = async () => null;
