import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';

export const openFeeInvoice = (url: string) =>
  navigate('PdfViewer', { url, headerTitle: t('MyCesuBill.headerNameSingular') });
