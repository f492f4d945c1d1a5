import type { CesuFeeInvoice } from '../../store/actions/cesu';
import type { CesuCode } from '../money/cesuCodes';

export interface WalletParams {
  MyWalletTransactionDetails: { transactionId: number; type: string };
  MyCesuBill: { invoices?: CesuFeeInvoice[] | null };
  AddCESU: { showCesuFeesInfos?: boolean | null } | undefined;
  ValidateCESU: { ticket: Pick<CesuCode, 'code' | 'amount'>; validateAddCESU?: (secureCode: string) => void };
  /** `cesu`: the tickets that are listed already. */
  AddCESUManually: { cesu?: CesuCode[]; onCesuAdded?: (ticket: CesuCode) => void };
}
