import { Children, type ReactNode } from 'react';

const NO_BREAK_SPACE = '\u00a0';

/** French sets a space before ? ! : ; and inside its quotation marks. No line may end there, nor before a currency. */
export const unbreakable = (text: ReactNode): ReactNode => {
  if (typeof text === 'string')
    return text.replace(/ (?=[?!:;»€]|CHF)/g, NO_BREAK_SPACE).replace(/« /g, `«${NO_BREAK_SPACE}`);
  if (Array.isArray(text) && text.some((piece) => typeof piece === 'string')) return Children.map(text, unbreakable);
  return text;
};
