let last = 1000;

/** One sequence for everything that a customer owns: an id never means two things. */
export const newId = () => {
  last += 1;
  return last;
};
