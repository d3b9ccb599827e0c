/*
 * Tells which sums stand above the lists of bids and sales, in the order in which they are drawn,
 * and which field of the loaded totals holds each amount. The texts are looked up once, when the
 * module loads.
 */
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { BuyingTotals, SellingTotals } from '../../../../types/account';

/**
 * `Totals` ties `key` to the fields of one kind of totals, so a selling field among the buying
 * items doesn't compile.
 */
export interface TotalItem<Totals> {
  title: string;
  /** Where its amount stands in the totals. */
  key: keyof Totals;
  /**
   * Only the buying items use it; the selling ones all get the same description where they are
   * drawn.
   */
  note?: string;
}

const { biddingTotal, offersTotal } = translationKeys.Account.summary;
const text = (key: string) => appI18n.string(key);
const activeLotsOnly = text(biddingTotal.activeLotsOnly);

export const buyItems: TotalItem<BuyingTotals>[] = [
  {
    title: text(biddingTotal.totalWinningBids),
    key: 'winning_current_bids',
    note: activeLotsOnly,
  },
  {
    title: text(biddingTotal.totalWinningMaxBids),
    key: 'winning_max_bids',
    note: activeLotsOnly,
  },
  { title: text(biddingTotal.totalLosingBids), key: 'losing_bids', note: activeLotsOnly },
  { title: text(biddingTotal.completedUnpaid), key: 'completed_unpaid' },
];

export const sellAuctionItems: TotalItem<SellingTotals>[] = [
  { title: text(biddingTotal.auctionSelling), key: 'current_lots_total' },
  { title: text(biddingTotal.awaitingPayment), key: 'sold_unpaid_lots_total' },
];

export const sellFixedPriceItems: TotalItem<SellingTotals>[] = [
  { title: text(offersTotal.fixedPriceSelling), key: 'current_fixed_price_total' },
];
