export type OfferStatus = 'PENDING' | 'ACCEPTED' | 'DECLINED' | 'EXPIRED';

/** The last move, which tells whose turn it is. */
export type OfferType = 'OPENING_OFFER' | 'COUNTER_BY_BUYER' | 'COUNTER_BY_SELLER';

export type Side = 'buyer' | 'seller';

export interface Move {
  id: string;
  price: number;
  type: OfferType;
  at: number;
}

/** What a buyer and a seller have said about the price of one listing. */
export interface Offer {
  lotId: string;
  buyerId: string;
  status: OfferStatus;
  /** The card to charge once a price is agreed on. */
  cardId: string;
  /** How much of it the buyer's balance shall pay. */
  fromBalance?: number;
  /** Oldest first; never empty. */
  moves: [Move, ...Move[]];
  endedAt?: number;
}

export const OFFER_VALID_FOR = 24 * 60 * 60 * 1000;
export const MAX_OFFERS = 5;

export function lastMove({ moves }: Offer): Move {
  return moves.at(-1) ?? moves[0];
}

/** What a side has last named; nothing if it hasn't yet. */
export function lastPriceOf({ moves }: Offer, side: Side): number | undefined {
  const isOwn = ({ type }: Move) => (type === 'COUNTER_BY_SELLER') === (side === 'seller');
  return moves.findLast(isOwn)?.price;
}

export function turnOf(offer: Offer): Side {
  return lastMove(offer).type === 'COUNTER_BY_SELLER' ? 'buyer' : 'seller';
}

export function endOf(offer: Offer): number {
  return offer.endedAt ?? lastMove(offer).at + OFFER_VALID_FOR;
}
