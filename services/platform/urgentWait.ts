/** A pause that the start waits for. */
export const urgentWait = (delay: number) => new Promise<void>((resolve) => setTimeout(resolve, delay));
