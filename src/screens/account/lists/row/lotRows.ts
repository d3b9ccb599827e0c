import { useState } from 'react';
import type { Lot } from '../../../../types/lot';
import { nothingKnown } from '../../../lot/bidding/biddingState';
import { type Bidding, createBidding } from '../../../lot/bidding/createBidding';

/** What the user does with the lots of a list. */
export type UserLotKind = 'watching' | 'bidding' | 'selling';

/** Only the lots that the user bids on come with the user's standing. */
function tellOfLot({ tell }: Bidding, lot: Lot, kind: UserLotKind, at: number): void {
  const { max_bid, bidding_status } = lot;
  tell({ type: 'lot loaded', lot, at });
  if (kind === 'bidding') tell({ type: 'record loaded', record: { max_bid, bidding_status }, at });
  else if (max_bid) tell({ type: 'record loaded', record: { max_bid }, at });
}

/**
 * The bidding on the lots of a list. It outlives rows that are scrolled away, and news of a lot
 * redraws that lot's row alone.
 */
function createLotRows(kind: UserLotKind) {
  const lots = new Map<string, Bidding>();
  return {
    kind,
    /** A lot that is new to the list starts as it was loaded. */
    open(lot: Lot): Bidding {
      const known = lots.get(lot.lot_id);
      if (known) return known;
      const bidding = createBidding(lot.meta_slug ?? '', nothingKnown);
      tellOfLot(bidding, lot, kind, 0);
      lots.set(lot.lot_id, bidding);
      return bidding;
    },
    /** Takes over what the list tells that was asked for at that time. */
    update(loaded: readonly Lot[], askedAt: number): void {
      for (const lot of loaded) {
        const bidding = lots.get(lot.lot_id);
        if (bidding) tellOfLot(bidding, lot, kind, askedAt);
      }
    },
  };
}

export type LotRows = ReturnType<typeof createLotRows>;

export function useLotRows(kind: UserLotKind): LotRows {
  return useState(() => createLotRows(kind))[0];
}
