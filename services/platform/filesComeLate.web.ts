export const filesComeLate: boolean = false;
