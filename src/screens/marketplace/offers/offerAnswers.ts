import { isUnanswered, toOutcome } from '../../../api/http/failures';
import {
  getSellerLotOffers,
  manageBuyerLotOffer,
  manageSellerLotOffer,
} from '../../../api/orders/offers';
import { orThrow } from '../../../api/queries';
import type { Found } from '../../../auth/session/sendings';
import type { Offer, OfferAction, OfferStatus } from '../../../types/offer';
import { titleCaseFormat } from '../../../utils/text';
import { findBuyerOffer } from './findBuyerOffer';
import { isOfferNamed } from './offerState';

export interface OfferAnswer {
  offer: Offer;
  action: OfferAction;
  /** The price that is accepted or declined, if it is known, or the one named in its place. */
  amount?: number;
}

/** What came of an answer. */
export interface OfferOutcome {
  /** "UNKNOWN" while nobody knows. */
  result: OfferAction | 'FAIL' | 'UNKNOWN';
  amount?: number;
  /** Why the service refused it. */
  message?: string;
  /** What the user has answered. */
  action?: OfferAction;
}

const actionOf: { [status in OfferStatus]?: OfferAction } = {
  ACCEPTED: 'ACCEPT',
  DECLINED: 'DECLINE',
  COUNTERED: 'COUNTER',
};

function toResult(result: OfferAction, { offer, action, amount }: OfferAnswer): OfferOutcome {
  const price = result === 'COUNTER' ? undefined : offer.offerPrice;
  return { result, action, amount: result === action ? amount : price };
}

/** Asks the house what an offer has become since it was answered. Throws when it doesn't tell. */
export async function findAnswer(
  isSeller: boolean,
  answer: OfferAnswer,
): Promise<Found<OfferOutcome>> {
  const { lotId, offerId } = answer.offer;
  const offers: (Offer | undefined)[] = isSeller
    ? orThrow(await getSellerLotOffers(lotId, undefined, 'all')).offers
    : [(await findBuyerOffer({ lotId, offerId, filter: 'active' })).offer];
  const found = offers.find((one) => one && isOfferNamed(one, offerId));
  const status = found?.offerId === offerId ? found.offerStatus : found && 'COUNTERED';
  const result = status && actionOf[status];
  return result ? toResult(result, answer) : 'absent';
}

/** Gives nothing where the reply was lost. */
export async function sendAnswer(
  isSeller: boolean,
  answer: OfferAnswer,
): Promise<OfferOutcome | undefined> {
  const { offer, action, amount } = answer;
  const submit = isSeller ? manageSellerLotOffer : manageBuyerLotOffer;
  const reply = await submit(offer.lotId, offer.offerId, action, amount);
  if (isUnanswered(reply)) return undefined;
  const { status, counter_offer_id, message = '' } = reply;
  if (!toOutcome(reply).ok || (status === 'failure' && !counter_offer_id)) {
    return { result: 'FAIL', message: titleCaseFormat(message) };
  }
  // An answer may be declined at once: where it can't be paid, for one. The offer goes with it.
  return toResult(status === 'DECLINED' ? 'DECLINE' : action, answer);
}
