/** An id from a link or a notification ends up in the paths of signed requests: anything but digits is none. */
export const idFrom = (given: unknown) => (/^\d{1,15}$/.test(String(given)) ? Number(given) : undefined);
