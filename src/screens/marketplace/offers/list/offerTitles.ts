import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OfferStatus, OfferType } from '../../../../types/offer';

const { userOffer } = translationKeys.Account;
const { yourOffer } = translationKeys.fixedPrice.checkout;

type Outcome = Exclude<OfferStatus, 'COUNTERED' | 'CLOSED'>;

/** Texts by the status of an offer, then by its last move. "other" holds for all other moves. */
type TextTable<Text> = { [status in Outcome]: { [move in OfferType]?: Text } & { other: Text } };

const titles: TextTable<[offerPriceTitle: string, timeTitle: string]> = {
  PENDING: {
    COUNTER_BY_BUYER: [userOffer.pendingCounteroffer, userOffer.offerExpires],
    COUNTER_BY_SELLER: [userOffer.newCounteroffer, userOffer.offerExpires],
    other: [userOffer.pendingOffer, userOffer.offerExpires],
  },
  ACCEPTED: {
    COUNTER_BY_SELLER: [userOffer.yourAcceptedCounteroffer, userOffer.counterofferAccepted],
    other: [userOffer.yourAcceptedOffer, userOffer.offerAccepted],
  },
  DECLINED: {
    COUNTER_BY_SELLER: [userOffer.yourDeclinedCounteroffer, userOffer.counterofferDeclined],
    other: [userOffer.yourDeclinedOffer, userOffer.offerDeclined],
  },
  EXPIRED: {
    COUNTER_BY_SELLER: [userOffer.yourExpiredCounteroffer, userOffer.counterofferExpired],
    other: [userOffer.yourExpiredOffer, userOffer.offerExpired],
  },
};

const shortTexts: TextTable<string> = {
  PENDING: {
    COUNTER_BY_BUYER: userOffer.counterofferSent,
    COUNTER_BY_SELLER: userOffer.counterofferPending,
    other: userOffer.offerPending,
  },
  ACCEPTED: {
    COUNTER_BY_BUYER: '',
    COUNTER_BY_SELLER: userOffer.counterofferAccepted,
    other: userOffer.offerAccepted,
  },
  DECLINED: { COUNTER_BY_SELLER: userOffer.counterofferDeclined, other: userOffer.offerDeclined },
  EXPIRED: { COUNTER_BY_SELLER: userOffer.counterofferExpired, other: userOffer.offerExpired },
};

function lookUp<Text>(table: TextTable<Text>, status: string, type: OfferType) {
  const texts = (table as Partial<Record<string, TextTable<Text>[Outcome]>>)[status];
  return texts?.[type] ?? texts?.other;
}

/**
 * What an offer's price and its end are called on its card. The status may be in small letters.
 * Without it nobody knows what the end means.
 */
export function getOfferPriceAndTimeTitle(status: string | undefined, type: OfferType) {
  if (!status) return { offerPriceTitle: appI18n.string(yourOffer) };
  const [offerPriceTitle, timeTitle] = lookUp(titles, status.toUpperCase(), type) ?? [
    userOffer.yourPendingOffer,
    userOffer.offerExpires,
  ];
  return {
    offerPriceTitle: appI18n.string(offerPriceTitle),
    timeTitle: appI18n.string(timeTitle),
  };
}

/** How an offer stands, for narrow windows, where the strip on the picture has no text. */
export function getMobileStatusText(status: OfferStatus | undefined, type: OfferType): string {
  const text = status && lookUp(shortTexts, status, type);
  return text ? appI18n.string(text) : '';
}

/** The colour of that text, as a style of the account's rows. Without one it is red. */
export const mobileTextStyles: { [status in OfferStatus]?: 'grayText' | 'greenText' | 'blueText' } =
  { EXPIRED: 'grayText', PENDING: 'blueText', ACCEPTED: 'greenText' };
