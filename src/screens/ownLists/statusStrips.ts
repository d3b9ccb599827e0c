/*
 * Decides which coloured strip, if any, belongs on the picture of a lot or an offer. One function
 * goes by the user's standing in an auction, the other by an offer's status and type, and both
 * hand out strips built once when the module loads. Their texts are therefore looked up at import,
 * and `undefined` means that no strip is drawn.
 */
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { OfferStatus, OfferType } from '../../types/offer';
import { type Gradient, gradients } from '../../ui/theme/tokens';
import { checkForReserveNotMet, type UserLotType } from '../../utils/lotStates';

/** How the user stands, as a coloured strip on a picture tells it. */
export interface StatusStrip {
  title: string;
  gradient: Gradient;
}

const { bidMessage } = translationKeys.singleLot.bid.bidKeys.messages;
const { userOffer } = translationKeys.Account;

const strip = (key: string, gradient: Gradient): StatusStrip => ({
  title: appI18n.string(key),
  gradient,
});

const outbid = strip(bidMessage.outbid, gradients.red);
const reserveNotMet = strip(bidMessage.reserveNotMet, gradients.red);
const won = strip(bidMessage.userWonLot, gradients.green);

/** The user's standing on an auction lot, where it calls for attention. */
export function getAuctionStrip(
  standing?: UserLotType,
  reserveAmount?: number,
  bidValue?: number,
): StatusStrip | undefined {
  switch (standing) {
    case 'OUTBID':
    case 'EXTENDED OUTBID':
      return outbid;
    case 'WINNING':
      // Someone who leads gets a strip only while the reserve is not met. The helper takes the bid
      // first and the reserve second, the reverse of this function's own parameters.
      return checkForReserveNotMet(bidValue, reserveAmount) ? reserveNotMet : undefined;
    case 'COMPLETED WON':
      return won;
    default:
      return undefined;
  }
}

const offerStrips: { [status in OfferStatus]?: StatusStrip } = {
  EXPIRED: strip(userOffer.offerExpired, gradients.gray),
  DECLINED: strip(userOffer.offerDeclined, gradients.red),
  PENDING: strip(userOffer.pending, gradients.blue),
  ACCEPTED: strip(userOffer.offerAccepted, gradients.green),
};

const counterStrips: { [type in OfferType]?: StatusStrip } = {
  COUNTER_BY_BUYER: strip(userOffer.counterofferSent, gradients.blue),
  COUNTER_BY_SELLER: strip(userOffer.counterofferReceived, gradients.blue),
};

/** How an offer stands. While it is open, it matters whose turn it is. */
export function getOfferStrip(status?: OfferStatus, type?: OfferType): StatusStrip | undefined {
  // PENDING with COUNTER_BY_SELLER gives the blue strip for a received counteroffer, while
  // DECLINED with the same type skips this table and gives the red one.
  const counter = status === 'PENDING' && type ? counterStrips[type] : undefined;
  return counter ?? (status && offerStrips[status]);
}
