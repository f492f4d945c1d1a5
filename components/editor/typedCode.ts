/** A code as it is typed or pasted, also in groups. One that is too long is refused, not cut: it would pass for a valid code. */
export const typedCode = (text: string, length: number, before: string) => {
  const code = text.replace(/\s/g, '');
  return code.length > length ? before : code;
};
