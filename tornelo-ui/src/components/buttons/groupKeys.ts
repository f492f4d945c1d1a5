const moveBy = (step: 1 | -1) => (choice: HTMLElement) => {
  const group = choice.closest('[role=radiogroup], [role=tablist]');
  const choices = [
    ...(group?.querySelectorAll<HTMLElement>(`[role=${choice.getAttribute('role')}]:not([aria-disabled=true])`) ?? []),
  ];
  choices[choices.indexOf(choice) + step]?.focus();
};
const [next, previous] = [moveBy(1), moveBy(-1)];

/** In a browser the arrow keys move the focus within a group of choices, without selecting. */
export const groupKeys = { ArrowRight: next, ArrowDown: next, ArrowLeft: previous, ArrowUp: previous };
