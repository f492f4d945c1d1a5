import type * as phone from './pageTitle';

const APP = 'Kavoro';

/** Sets the tab's title until the returned function is called. Unit tests have no document. */
export const showPageTitle: typeof phone.showPageTitle = (title) => {
  const page = globalThis.document ?? { title: '' };
  const shown = `${title} · ${APP}`;
  page.title = shown;
  return () => {
    if (page.title === shown) page.title = APP;
  };
};
