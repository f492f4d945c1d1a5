/** `RefreshControl` draws nothing in a browser. */
export const canPull: boolean = false;
