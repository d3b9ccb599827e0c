import { getUserOffers } from '../../../api/orders/offers';
import { orThrow } from '../../../api/queries';
import type { AccountOffer } from '../../../types/offer';
import { isOfferNamed } from './offerState';

export type OfferFilter = 'active' | 'closed';

export interface WantedOffer {
  lotId: string;
  /** Without it, the newest offer on the listing is meant. */
  offerId?: string;
  /** Where it was last seen. */
  filter: OfferFilter;
}

const FIRST_PAGE = 12;

async function loadOffers(filter: OfferFilter, isWanted: (offer: AccountOffer) => boolean) {
  const answer = await getUserOffers(filter, FIRST_PAGE);
  const isComplete = answer.offers.some(isWanted) || !(answer.total > FIRST_PAGE);
  return isComplete ? answer : getUserOffers(filter, answer.total);
}

/** One of the user's own offers as it stands now: it may have ended since it was last seen. */
export async function findBuyerOffer(wanted: WantedOffer): Promise<{ offer?: AccountOffer }> {
  const { lotId, offerId, filter } = wanted;
  const isOnLot = (offer: AccountOffer) => offer.lotId === lotId;
  const isWanted = offerId ? (offer: AccountOffer) => isOfferNamed(offer, offerId) : isOnLot;
  for (const each of [filter, filter === 'closed' ? 'active' : 'closed'] as const) {
    const { offers } = orThrow(await loadOffers(each, isWanted));
    const offer = offers.find(isWanted) ?? offers.find(isOnLot);
    if (offer) return { offer };
  }
  return {};
}
