/*
 * Keeps each person's movements in memory, in the order they were entered, and shapes them for the
 * replies. Entering one stores the balance after it, so the current balance is simply that of the
 * last entry. Nothing sorts by time, so callers must enter the oldest first.
 */
import { isListing, type Lot } from '../../core/lot';
import { cents } from '../money';

/** One movement of a balance. */
export interface Entry {
  at: number;
  /**
   * Signed: withdrawals and purchases are negative, since it is added to the balance as it stands.
   */
  amount: number;
  kind: 'deposit' | 'purchase' | 'withdrawal' | 'adjustment';
  description: string;
  lot?: Lot;
  sellerStatementId?: string;
  invoiceId?: string;
}

interface BookedEntry extends Entry {
  /** The balance after it. */
  balance: number;
}

/** The money that the house holds for people. */
export class CashAccounts {
  #entries = new Map<string, BookedEntry[]>();

  reset(): void {
    this.#entries.clear();
  }

  enter(personId: string, entry: Entry): void {
    const entries = this.#entries.get(personId) ?? [];
    // Rounded at each step, so that floating-point errors such as 0.1 + 0.2 don't build up.
    const balance = cents(this.balanceOf(personId) + entry.amount);
    this.#entries.set(personId, [...entries, { ...entry, balance }]);
  }

  balanceOf(personId: string): number {
    return this.#entries.get(personId)?.at(-1)?.balance ?? 0;
  }

  /** Newest first. */
  entriesOf(personId: string): BookedEntry[] {
    // Copied first, because reverse works in place and balanceOf relies on the newest being last.
    return [...(this.#entries.get(personId) ?? [])].reverse();
  }
}

/** A movement as the cash-account service sends it. */
export function transactionOf(personId: string, entry: BookedEntry) {
  const { lot } = entry;
  return {
    userId: personId,
    timestamp: new Date(entry.at).toISOString(),
    currentBalance: entry.balance,
    amountChanged: entry.amount,
    operationType: entry.kind,
    auctionId: lot?.auction_id,
    auctionName: lot && isListing(lot) ? 'Marketplace' : lot?.auction_title,
    sellerStatementId: entry.sellerStatementId,
    invoiceId: entry.invoiceId,
    description: entry.description,
    ...(lot && {
      lotId: lot.lot_id,
      lot: { id: lot.lot_id, slug: lot.meta_slug, title: lot.title ?? lot.meta_title },
    }),
  };
}

export type Transaction = ReturnType<typeof transactionOf>;
