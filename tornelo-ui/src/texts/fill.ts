export type TextOptions = Record<string, string | number | null | undefined>;

const placeholders = /%\{(\w+)\}|\{\{(\w+)\}\}/g;

/** The placeholders that name a jobber, and what stands there for one whose name isn't known. */
const names = ['firstName', 'jobberName', 'name', 'user'];
const unnamed = (locale: string) => (locale.startsWith('nl') ? 'deze jobber' : 'ce prestataire');

const GAP = '\0';
const gap = `(?:"${GAP}"|\\(${GAP}\\)|${GAP})`;
const prepositions =
  'à|au|avec|binnen|dans|de|depuis|door|du|en|in|jusqu.au|met|om|op|over|par|pour|sinds|sous|sur|t/m|van|via|voor';
/** A gap takes along the words and marks that only led to its value. */
const gaps = new RegExp(`^(?:(?:${prepositions}) )?${gap}[ ,]*|(?:,? (?:(?:${prepositions}) )?)?${gap}`, 'gi');

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const closeGaps = (text: string) => {
  const closed = text.replace(gaps, '');
  return closed[0] === text[0] ? closed : capitalized(closed);
};

/** Puts the values into a text. One that is missing leaves no trace; an empty name is left out like any other value. */
export const fill = (text: string, values: TextOptions, locale = 'fr') => {
  const filled = text.replace(placeholders, (_, name, braced, position) => {
    const someone = names.includes(name) ? unnamed(locale) : '';
    return String(values[name ?? braced] ?? (position ? someone : capitalized(someone))) || GAP;
  });
  return filled.includes(GAP) ? closeGaps(filled) : filled;
};
