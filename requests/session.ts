let current = 0;

/** Tells one session from the next. A new password changes the token, but not the session. */
export const currentSession = () => current;

/** After a sign-in, a sign-out, and when staff enters or leaves a customer's account. */
export const beginSession = () => {
  current += 1;
};
