export const hasCamera = true;
