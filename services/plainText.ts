/** A text as searches compare it: in lower case, without accents. */
export const plainText = (text = '') =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
