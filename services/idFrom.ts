/** Ids from links and notifications end up in the paths of authenticated requests, so only digits are accepted. */
export const idFrom = (given: unknown) => (/^\d{1,15}$/.test(String(given)) ? Number(given) : undefined);
