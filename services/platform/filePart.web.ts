import type * as phone from './filePart';

export const filePart: typeof phone.filePart = async (uri, { name, type }) => {
  const content = await (await fetch(uri)).blob();
  return [new Blob([content], { type }), name];
};
