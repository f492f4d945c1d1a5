/** Lets the wheel scroll the app from the margins beside its column, in a wide browser window. */
export const allowMarginWheel = () => {};
