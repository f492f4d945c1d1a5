const classes = [/\d/, /[a-z]/, /[A-Z]/, /\W/];

/** Rewards varied characters and classes of characters; a repeated character counts less each time. */
export const scorePassword = (password: string) => {
  if (!password) return 0;
  const counts: Record<string, number> = {};
  let sum = 0;
  // By code unit, as the password's length counts them.
  for (const unit of password.split('')) {
    counts[unit] = (counts[unit] ?? 0) + 1;
    sum += 5 / counts[unit];
  }
  const present = classes.filter((kind) => kind.test(password)).length;
  return Math.trunc(sum + (present - 1) * 10);
};
