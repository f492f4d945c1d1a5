import type * as phone from './apple';

export const canSignInWithApple: boolean = false;
export const signInWithApple: typeof phone.signInWithApple = async () => null;
