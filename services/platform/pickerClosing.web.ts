export const pickerClosing: number = 0;
export const filesComeLate: boolean = false;
