export interface WalletParams {
  MyWalletTransactionDetails: { transactionId: number; type: string };
}
