import { copyText } from './clipboard.web';
import type * as phone from './shareSheet';

const share = async (data: ShareData) => {
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    // "InvalidStateError" comes from a second tap, while the first one's sheet is open.
    if (['AbortError', 'InvalidStateError'].includes((error as Error).name)) return 'dismissed';
    throw error;
  }
};

export const shareText: typeof phone.shareText = async (text) => {
  if ('share' in navigator) return share({ text });
  if (await copyText(text)) return 'copied';
  // The customer is shown this failure's message, and can copy it from there.
  throw new Error(text);
};

export const shareMedia: typeof phone.shareMedia = async ({ uri, fileName }) => {
  const content = await (await fetch(uri)).blob();
  const name = fileName ?? 'kavoro';
  const files = [new File([content], name, { type: content.type })];
  if (navigator.canShare?.({ files })) await share({ files });
  else Object.assign(document.createElement('a'), { href: uri, download: name }).click();
};
