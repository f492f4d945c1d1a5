/** Each `*` of the mask takes one typed character; its other characters are put in between. */
export const maskText = (text: string, mask: string) => {
  const typed = [...text].filter((character) => character === '*' || !mask.includes(character));
  let masked = '';
  for (const place of mask) {
    if (!typed.length) break;
    masked += place === '*' ? typed.shift() : place;
  }
  return masked;
};
