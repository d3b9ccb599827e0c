import { useState } from 'react';
import type { Lot } from '../../../../types/lot';
import { type BiddingState, nothingKnown } from '../../../lot/bidding/biddingState';
import { type Bidding, createBidding } from '../../../lot/bidding/createBidding';
import type { LoadedLots } from '../useUserLots';

/** What the user does with the lots of a list. */
export type UserLotKind = 'watching' | 'bidding' | 'selling';

/** Where the user stands comes with the lot, as far as it is known. */
function tellOfLot({ tell }: Bidding, lot: Lot, at: number): void {
  const { max_bid, bidding_status } = lot;
  tell({ type: 'lot loaded', lot, at });
  if (max_bid || bidding_status) {
    tell({ type: 'record loaded', record: { max_bid, bidding_status }, at });
  }
}

/** What the totals above a list count of a lot. */
const getCounted = ({ currentBid, lotType, record }: BiddingState) =>
  [currentBid, lotType, record?.max_bid, record?.bidding_status].join();

/**
 * The bidding on the lots of a list. It outlives rows that are scrolled away, and news of a lot
 * redraws that lot's row alone.
 */
function createLotRows(kind: UserLotKind) {
  const lots = new Map<string, Bidding>();
  const followers = new Set<() => void>();
  let listed: { filter?: string; ids: string } | undefined;

  const tellFollowers = () => {
    for (const follower of [...followers]) follower();
  };
  /** A lot that is new to the list starts as it was loaded. */
  const open = (lot: Lot): Bidding => {
    const known = lots.get(lot.lot_id);
    if (known) return known;
    const bidding = createBidding(lot.meta_slug ?? '', nothingKnown);
    tellOfLot(bidding, lot, 0);
    lots.set(lot.lot_id, bidding);
    let counted = getCounted(bidding.read());
    bidding.subscribe(() => {
      const before = counted;
      counted = getCounted(bidding.read());
      if (counted !== before) tellFollowers();
    });
    return bidding;
  };

  return {
    kind,
    open,
    /** Takes over what the list tells. */
    update({ lots: loaded, askedAt, filter }: LoadedLots): void {
      for (const lot of loaded) tellOfLot(open(lot), lot, askedAt);
      // A lot also changes by leaving the list, such as a listing that was sold.
      const ids = loaded
        .map(({ lot_id }) => lot_id)
        .sort()
        .join();
      if (listed && listed.filter === filter && listed.ids !== ids) tellFollowers();
      listed = { filter, ids };
    },
    /** Tells of each change of a price, or of where somebody stands. */
    follow(follower: () => void): () => void {
      followers.add(follower);
      return () => followers.delete(follower);
    },
  };
}

export type LotRows = ReturnType<typeof createLotRows>;

export function useLotRows(kind: UserLotKind): LotRows {
  return useState(() => createLotRows(kind))[0];
}
