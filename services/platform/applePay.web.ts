import type * as phone from './applePay';

export const hasApplePay: boolean = false;
export const showApplePaySheet: typeof phone.showApplePaySheet = async () => null;
