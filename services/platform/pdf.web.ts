import type * as phone from './pdf';

/** Most phones' browsers have no viewer of their own. */
export const pdfShowsIn: typeof phone.pdfShowsIn = navigator.pdfViewerEnabled ? 'frame' : 'otherApp';

export const opensPdfUnasked: typeof phone.opensPdfUnasked = false;

/** How long the object URL is kept: the browser must have read the file by then. */
const KEPT_FOR = 60_000;

export const downloadPdf: typeof phone.downloadPdf = async (url, name) => {
  const answer = await fetch(url).catch(() => null);
  // A host may block the fetch (CORS) and still serve the file in a tab.
  if (!answer && navigator.onLine) return async () => window.open(url, '_blank', 'noopener');
  if (!answer?.ok) throw new Error('The document could not be fetched');
  const file = await answer.blob();
  return async () => {
    const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(file), download: name });
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), KEPT_FOR);
  };
};
