import { compressPhoto } from './compressPhoto';
import type * as phone from './filePart';

export const filePart: typeof phone.filePart = async (uri, { name, type }) => {
  const content = /^image\/jpe?g$/.test(type) ? await compressPhoto(uri) : await (await fetch(uri)).blob();
  return [new Blob([content], { type }), name];
};
