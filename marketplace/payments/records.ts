import type { SavedCard } from '../../store/actions/wallet';
import type { Customer } from '../customers/customer';

/** A payment that the customer still has to confirm on the bank's page. */
export interface Confirmation {
  customer: Customer;
  amount: number;
  card: SavedCard | null;
  /** Of a mandate to sign, in place of a card. */
  iban?: string;
  /** The origin of the web app that embeds the bank's page; null on phones. */
  origin: string | null;
  mustResetCard: boolean;
  settle: () => object;
  /** Kept for a page that asks twice: its first answer may have been lost. */
  outcome?: object;
}
