/** A phone runs the app once: nobody else touches its session. */
export const restartWhenSessionEndsElsewhere = (_beforeRestart: () => Promise<unknown>) => {};
