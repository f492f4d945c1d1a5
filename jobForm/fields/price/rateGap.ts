/** How far a rate lies from the recommended one: 0.1 is 10 % above. 0 without a recommendation. */
export const rateGap = (rate: number, recommended?: number) =>
  recommended ? Number((rate / recommended - 1).toPrecision(2)) : 0;
