import type * as phone from './renewApp';

/** Named by its content, like every file of a release. */
const FIRST_SCRIPT = /index-\w+\.js/;

/** Reloads the page if it was opened before the latest release: the host may no longer have the rest of its code. */
export const renewApp: typeof phone.renewApp = async () => {
  const page = await (await fetch(location.href, { cache: 'no-store' })).text();
  const latest = FIRST_SCRIPT.exec(page)?.[0];
  if (latest && !document.querySelector(`script[src$="${latest}"]`)) location.reload();
};
