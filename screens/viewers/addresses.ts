/** Addresses come from the server and from notifications: any other kind could run code or read the phone's files. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

export const namesPdf = (url: string) => /^[^?#]*\.pdf([?#]|$)/i.test(url);
