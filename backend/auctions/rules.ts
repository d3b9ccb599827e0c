import { stepAbove } from './ladder';

/** How a lot stands while people bid on it. */
export interface Standing {
  minimum: number;
  /** The current bid; none before the first. */
  price?: number;
  reserve?: number;
  leader?: { personId: string; maximum: number };
}

export type BidOutcome = 'HIGHEST_BIDDER' | 'OUTBID' | 'SAME_MAX_BID' | 'INVALID';

export interface Verdict {
  outcome: BidOutcome;
  price?: number;
  leader?: Standing['leader'];
}

/**
 * Judges a maximum bid. The house bids for both sides, up to what each has allowed it, and no
 * higher than it takes to lead. Of two equal maximums the earlier one leads.
 */
export function judgeBid(lot: Standing, personId: string, maximum: number): Verdict {
  const { price, leader } = lot;
  const lowest = price === undefined ? lot.minimum : price + stepAbove(price);
  const unchanged = { price, leader };
  if (!Number.isFinite(maximum) || maximum < lowest) return { outcome: 'INVALID', ...unchanged };

  const challenger = { personId, maximum };
  if (leader?.personId === personId) {
    // Raising one's own maximum moves the price only up to a reserve that it now meets.
    if (maximum <= leader.maximum) return { outcome: 'INVALID', ...unchanged };
    return {
      outcome: 'HIGHEST_BIDDER',
      price: withReserve(price ?? lot.minimum, maximum, lot.reserve),
      leader: challenger,
    };
  }
  if (!leader || maximum > leader.maximum) {
    const needed = leader
      ? Math.min(maximum, leader.maximum + stepAbove(leader.maximum))
      : (price ?? lot.minimum);
    return {
      outcome: 'HIGHEST_BIDDER',
      price: withReserve(Math.max(needed, lowest), maximum, lot.reserve),
      leader: challenger,
    };
  }
  if (maximum === leader.maximum) return { outcome: 'SAME_MAX_BID', price: maximum, leader };
  return {
    outcome: 'OUTBID',
    price: withReserve(
      Math.min(leader.maximum, maximum + stepAbove(maximum)),
      leader.maximum,
      lot.reserve,
    ),
    leader,
  };
}

/** A maximum that reaches the reserve is bid up to it at once: below it the lot wouldn't sell. */
function withReserve(price: number, maximum: number, reserve = 0): number {
  return maximum >= reserve ? Math.max(price, reserve) : price;
}
