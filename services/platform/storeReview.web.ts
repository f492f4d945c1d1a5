import type * as phone from './storeReview';

export const canReviewInStore: boolean = false;
export const askStoreReview: typeof phone.askStoreReview = async () => {};
