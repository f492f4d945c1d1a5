import type * as phone from './pageTitle';

const APP = 'Kavoro';

/** Names the tab until the answer is called. Unit tests have no page. */
export const showPageTitle: typeof phone.showPageTitle = (title) => {
  const page = globalThis.document ?? { title: '' };
  const shown = `${title} · ${APP}`;
  page.title = shown;
  return () => {
    if (page.title === shown) page.title = APP;
  };
};
