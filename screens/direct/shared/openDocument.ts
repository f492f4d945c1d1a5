import { navigate } from '../../../services/navigation';

/** A contract, a payslip or an invoice. Where a web view draws no PDF, the PDF viewer takes over. */
export const openDocument = (url: string, headerTitle?: string) =>
  navigate('WebView', { url, headerTitle, isPdf: true });
