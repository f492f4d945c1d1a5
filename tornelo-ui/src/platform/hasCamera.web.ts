/** Only phones' browsers open the camera for a file input; the others would show the file picker again. */
export const hasCamera: boolean = typeof HTMLInputElement !== 'undefined' && 'capture' in HTMLInputElement.prototype;
