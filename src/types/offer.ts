import type { ExternalImage } from './lot';

export type OfferStatus = 'PENDING' | 'COUNTERED' | 'ACCEPTED' | 'DECLINED' | 'EXPIRED' | 'CLOSED';

export type OfferType = 'OPENING_OFFER' | 'COUNTER_BY_BUYER' | 'COUNTER_BY_SELLER';

export type OfferAction = 'ACCEPT' | 'DECLINE' | 'COUNTER';

/** An earlier step of the exchange. */
export interface CounterOffer {
  offerId: string;
  offerPrice?: number;
  type: OfferType;
  createdAt?: string;
}

/** What both sides know of an offer. The service may leave out prices and status. */
export interface Offer {
  offerId: string;
  lotId: string;
  lotTitle?: string;
  /** The listing's price, or what it was sold for once the offer is accepted. */
  lotPrice?: number;
  offerPrice?: number;
  offerStatus?: OfferStatus;
  status?: OfferStatus;
  type: OfferType;
  createdAt?: string;
  endedAt?: string;
  numberOfBuyerOffersRemaining?: number;
  counterOffers?: CounterOffer[];
}

/** An offer on one of the user's own listings. */
export interface LotOffer extends Offer {
  /** What the seller would receive. */
  offerProceeds?: number;
}

/** An offer that the user made. */
export interface AccountOffer extends Offer {
  offerType: OfferType;
  lotMetaSlug?: string;
  lotImages?: ExternalImage[];
  numberOfWatchers?: number;
}

/** An offer that the user made on the listing on the screen. */
export interface BuyerItemOffer {
  offer_id: string;
  lot_id: string;
  offer_price: number;
  status: OfferStatus;
  type: OfferType;
  created_at: string;
  ended_at?: string;
}

export interface AccountOffersResponse {
  statusCode: number;
  offers: AccountOffer[];
  totalOutstandingBalance?: number;
  totalAcceptedBalance: number;
  total: number;
  lastEvaluatedKey: string;
}

export interface LotOffersResponse {
  offers: LotOffer[];
  total: number;
  lastItem: string;
}

/** The answer to accepting, declining or countering an offer. */
export interface OfferActionResult {
  counter_offer_id?: string;
  status?: string;
  message?: string;
}
