import type * as phone from './pageLanguage';

/** Screen readers pronounce the page by it, and browsers offer to translate it. Unit tests have no page. */
export const setPageLanguage: typeof phone.setPageLanguage = (locale) => {
  globalThis.document?.documentElement.setAttribute('lang', locale.replace('_', '-'));
};
