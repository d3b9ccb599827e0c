import type { Lot } from '../../../types/lot';
import type { Offer, OfferStatus } from '../../../types/offer';

const over: OfferStatus[] = ['EXPIRED', 'ACCEPTED', 'DECLINED', 'CLOSED'];

/** Whether somebody can make an offer for a listing. */
export function takesOffers({ allow_offers, status }: Lot): boolean {
  return Boolean(allow_offers) && status !== 'Completed_Sold' && status !== 'Completed_Unsold';
}

/** Whether an offer is over, as far as is known, or waits for the other side: no answer is due. */
export function isOfferLocked({ status, type }: Offer, isSeller: boolean): boolean {
  return !status || over.includes(status) || isSeller === (type === 'COUNTER_BY_SELLER');
}

/** Whether the id is that of the offer or of an earlier step of the exchange. */
export function isOfferNamed({ offerId, counterOffers }: Offer, id?: string): boolean {
  return offerId === id || Boolean(counterOffers?.some((earlier) => earlier.offerId === id));
}
