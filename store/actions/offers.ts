import type { VipAnswer } from './profile';
import type { Request } from './request';

export interface OfferRequests {
  PAY_OFFER: Request<object, VipAnswer>;
  /** The payment page has confirmed the payment; `data` is what it told. */
  VALIDATE_3D_SECURE_PAY_OFFER: Request<{ data: VipAnswer }, unknown, { data: VipAnswer }>;
}
