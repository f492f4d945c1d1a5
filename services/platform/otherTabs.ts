/** Phones have no other tabs that could change the session. */
export const restartWithOtherTabs = (_beforeRestart: (wasVisitor: boolean) => Promise<unknown>) => {};
