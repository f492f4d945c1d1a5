export const canReviewInStore: boolean = true;

/** The system decides whether it shows its dialog. */
export const askStoreReview = async () => {
  const { isAvailableAsync, requestReview } = await import('expo-store-review');
  if (await isAvailableAsync()) await requestReview();
};
