/** Browsers announce a change in a live region that they know already. */
const KNOWN_AFTER = 100;
const SAID_AFTER = 7000;

export const say = (words: string) => {
  const region = document.createElement('div');
  region.role = 'status';
  region.style.cssText = 'position:fixed;opacity:0;pointer-events:none';
  document.body.append(region);
  setTimeout(() => region.append(words), KNOWN_AFTER);
  setTimeout(() => region.remove(), SAID_AFTER);
  return () => region.remove();
};
