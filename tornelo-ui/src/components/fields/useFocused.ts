import { useState } from 'react';

/** Whether a text field has the focus, and the handlers that track it. */
export const useFocused = () => {
  const [focused, setFocused] = useState(false);
  return [focused, { onFocus: () => setFocused(true), onBlur: () => setFocused(false) }] as const;
};
