export const pickerClosing: number = 0;
