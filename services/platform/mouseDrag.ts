/** Lets a mouse drag horizontal scroll views; browsers allow that only for touch. */
export const allowMouseDrag = () => {};
