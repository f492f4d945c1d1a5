/** Phones have no other tabs that could change the session. */
export const restartWhenSessionEndsElsewhere = (_beforeRestart: () => Promise<unknown>) => {};
