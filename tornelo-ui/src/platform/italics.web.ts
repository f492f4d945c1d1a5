import type * as phone from './italics';

export const loadItalics: typeof phone.loadItalics = async () => {};
export const italicStyle: typeof phone.italicStyle = () => ({ fontStyle: 'italic' });
