/** What stays when a text is formatted anew: all but blanks and signs between its groups. */
export const typedCharacters = (text: string) => text.replace(/[^\w+]/g, '').length;

/** The caret position in a reformatted text that keeps the same number of typed characters after it. */
export const caretBefore = (text: string, behind: number, isDeletingForward = false) => {
  let caret = 0;
  while (typedCharacters(text.slice(caret)) > behind) caret++;
  // In front of a blank, the next "Delete" would only remove that blank again.
  while (isDeletingForward && /\W/.test(text.charAt(caret))) caret++;
  return caret;
};
