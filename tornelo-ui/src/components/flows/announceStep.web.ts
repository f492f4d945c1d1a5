/** A screen reader says the name of what takes the focus, and the keyboard goes on from there. */
export const announceStep = (_name: string, step: unknown) => {
  const element = step as HTMLElement;
  // A field that took the focus by itself keeps it.
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
};
