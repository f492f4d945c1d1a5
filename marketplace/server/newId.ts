let last = 1000;

/** One sequence for all of a customer's records, so that ids never collide. */
export const newId = () => {
  last += 1;
  return last;
};
