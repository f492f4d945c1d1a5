export const namesPdf = (url: string) => /^[^?#]*\.pdf([?#]|$)/i.test(url);
