export const canHideKeyboard: boolean = true;
