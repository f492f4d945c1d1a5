import { navigate } from './navigation';
import { pdfShowsIn } from './platform/pdf';

/** Shows a PDF in the web view where that draws one, else in the PDF viewer. */
export const openPdf = (document: { url: string; headerTitle?: string }) =>
  navigate(pdfShowsIn === 'webView' ? 'WebView' : 'PdfViewer', document);
