import { useState } from 'react';

/** Whether a text field has the focus, and the props by which it tells. */
export const useFocused = () => {
  const [focused, setFocused] = useState(false);
  return [focused, { onFocus: () => setFocused(true), onBlur: () => setFocused(false) }] as const;
};
