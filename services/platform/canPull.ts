export const canPull: boolean = true;
