import type * as phone from './pageLanguage';

/** Sets the page's `lang`, for screen readers and translation offers. Unit tests have no document. */
export const setPageLanguage: typeof phone.setPageLanguage = (locale) => {
  globalThis.document?.documentElement.setAttribute('lang', locale.replace('_', '-'));
};
