/**
 * A code as it is typed. One that is too long may have been pasted in groups: its blanks go. What is still too long is
 * refused, not cut: it would pass for a valid code.
 */
export const typedCode = (text: string, length: number, before: string) => {
  const code = text.length > length ? text.replace(/\s/g, '') : text;
  return code.length > length ? before : code;
};
