/** Browsers of phones open the camera for a file field; the others would only show their files a second time. */
export const hasCamera: boolean = typeof HTMLInputElement !== 'undefined' && 'capture' in HTMLInputElement.prototype;
