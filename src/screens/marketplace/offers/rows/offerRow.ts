import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Lot } from '../../../../types/lot';
import type { CounterOffer, Offer, OfferStatus, OfferType } from '../../../../types/offer';
import { color, type Gradient, gradients } from '../../../../ui/theme/tokens';
import { humanReadableTime } from '../../../../utils/humanReadableTime';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { isOfferLocked } from '../offerState';

const { Account, counteroffer } = translationKeys;
const { userOffer } = Account;
const text = (key: string) => appI18n.string(key);

const plain = (shade: string): Gradient => ({ color: [shade, shade], location: [0, 1] });

export const statusDots: { [status in OfferStatus]?: Gradient } = {
  ACCEPTED: gradients.green,
  PENDING: gradients.blue,
  DECLINED: plain(color.gradeColor2),
  EXPIRED: plain(color.darkForeground2),
  COUNTERED: plain(color.primary500),
};

const outcomes: { [status in OfferStatus]?: string } = {
  ACCEPTED: userOffer.accepted,
  DECLINED: userOffer.declined,
  EXPIRED: userOffer.expired,
};

/** How far an offer is from the listed price, if that is known: "$250 below". */
export function describeDistance(offerPrice: number, { current_price }: Lot): string {
  if (current_price === undefined) return '';
  const side = text(offerPrice >= current_price ? userOffer.above : userOffer.below);
  return `${formatPrice(Math.abs(offerPrice - current_price))} ${side.toLowerCase()}`;
}

const isOwn = (type: OfferType, isSeller: boolean) =>
  type === (isSeller ? 'COUNTER_BY_SELLER' : 'COUNTER_BY_BUYER');

/** Who named the price, and what has become of it. */
export function describeOffer(offer: Offer, isSeller: boolean) {
  const { type, offerStatus, createdAt, endedAt } = offer;
  const isOpen = !isOfferLocked(offer, isSeller);
  const isOpening = type === 'OPENING_OFFER';
  if (!isOpen && !isOpening && !isOwn(type, isSeller)) {
    return { text: text(counteroffer.theySent), hasCountdown: false };
  }
  const { theySent, openingOffer, youSent } = counteroffer;
  const sender = text(isOpen ? theySent : isOpening ? openingOffer : youSent);
  const hasCountdown = offerStatus === 'PENDING';
  if (!offerStatus || (hasCountdown && !createdAt)) return { text: sender, hasCountdown: false };
  const outcome = text(outcomes[offerStatus] ?? userOffer.expiresIn);
  return {
    text: `${sender}, ${outcome} ${hasCountdown ? '' : humanReadableTime(endedAt)}`,
    hasCountdown,
  };
}

/** Who named an earlier price. */
export function describeStep({ type }: CounterOffer, isSeller: boolean) {
  const isOpening = type === 'OPENING_OFFER';
  const sender = isOwn(type, isSeller) ? counteroffer.youSent : counteroffer.theySent;
  return {
    sender: text(isOpening ? counteroffer.openingOffer : sender),
    isOwn: isOwn(type, isSeller) || (isOpening && !isSeller),
  };
}
