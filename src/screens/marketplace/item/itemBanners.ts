/*
 * Chooses the one banner that tells users how they stand with a listing, as buyer, seller or
 * onlooker. Facts go through a fixed series of cases, and the first that fits returns its colour,
 * heading and text; small helpers put the words together for offers and for the user's own
 * listing. Nothing is kept between calls, but the text for a pending offer depends on the time of
 * the call.
 */
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Lot } from '../../../types/lot';
import type { BuyerItemOffer } from '../../../types/offer';
import { type Gradient, gradients } from '../../../ui/theme/tokens';
import { formatPrice } from '../../../utils/money/offerAmount';
import { getTimeFormatting } from '../../../utils/time';
import { getOfferExpiry, getOfferTimeLeft } from '../offers/offerTime';

export interface ItemBannerFacts {
  /** The user's newest offer on the listing. */
  mostRecentOffer?: BuyerItemOffer;
  /** The listing among those that the user sells. */
  sellerItem?: Lot;
  currentPrice: number;
  /**
   * Tells a purchase at the price from one by an offer: it is compared with currentPrice, and just
   * for a winner of a sold listing.
   */
  finalPrice: number;
  isItemSold: boolean;
  isWinner: boolean;
}

export interface ItemBanner {
  gradient: Gradient;
  heading: string;
  text?: string;
  hasOffersToManage?: boolean;
  hasVaultButton?: boolean;
}

const { fixedPrice, Account } = translationKeys;
const { userOffer } = Account;
/**
 * Looked up at each call, whereas the constants above hold nothing but keys.
 */
const text = (key: string) => appI18n.string(key);

/** Where the user stands with a listing, if there is anything to say. The first case counts. */
export function chooseItemBanner(facts: ItemBannerFacts): ItemBanner | undefined {
  const { mostRecentOffer: offer, sellerItem, isItemSold, isWinner } = facts;
  if (isWinner && isItemSold) {
    // With 100 and 100 the listing was bought at its price, even if an offer was accepted as well.
    // With 100 and 90 the accepted offer below explains the purchase.
    if (facts.currentPrice === facts.finalPrice) {
      return {
        gradient: gradients.green,
        heading: text(fixedPrice.orderConfirmed),
        text: text(fixedPrice.orderInvoiceSent),
        hasVaultButton: true,
      };
    }
    if (offer?.status === 'ACCEPTED') {
      return {
        gradient: gradients.green,
        ...describeOffer(offer, userOffer.accepted),
        hasVaultButton: true,
      };
    }
  }
  // Comes before the case of a sold listing, so that sellers read that their own listing has sold
  // and not that somebody else was faster.
  if (sellerItem) {
    return isItemSold
      ? { gradient: gradients.green, heading: text(fixedPrice.yourSoldListing) }
      : describeOwnListing(sellerItem);
  }
  // A winner whom neither case above has fitted goes on to the offer, rather than being told that
  // the listing went to another.
  if (isItemSold && !isWinner) {
    return { gradient: gradients.yellow, heading: text(fixedPrice.soldListing) };
  }
  switch (offer?.status) {
    case 'EXPIRED':
      return {
        gradient: gradients.gray,
        ...describeOffer(offer, userOffer.expired),
        hasOffersToManage: true,
      };
    case 'DECLINED':
      return {
        gradient: gradients.red,
        ...describeOffer(offer, userOffer.declined),
        hasOffersToManage: true,
      };
    case 'PENDING':
      return {
        gradient: gradients.blue,
        heading: nameOffer(offer),
        text: tellExpiry(offer),
        hasOffersToManage: true,
      };
    // No offer at all, or one in a state without a banner, such as CLOSED.
    default:
      return undefined;
  }
}

function nameOffer({ type, offer_price }: BuyerItemOffer): string {
  const name = type === 'OPENING_OFFER' ? fixedPrice.checkout.yourOffer : userOffer.counteroffer;
  // Without a price, or with one of 0, the name stands alone. An opening offer of 900 gives "Your
  // Offer: $900".
  return offer_price ? `${text(name)}: ${formatPrice(Number(offer_price))}` : text(name);
}

function describeOffer(offer: BuyerItemOffer, outcome: string) {
  const endedAt = getTimeFormatting('FIXED_PRICE', offer.ended_at);
  // An empty endedAt is passed on as the text, so no label is left standing without its date.
  return { heading: nameOffer(offer), text: endedAt && `${text(outcome)}: ${endedAt}` };
}

function tellExpiry({ created_at }: BuyerItemOffer): string {
  // Both the time left and the moment of expiry are worked out from when the offer was made;
  // without a usable date the whole text is empty.
  const expiry = getTimeFormatting('FIXED_PRICE', getOfferExpiry(created_at));
  return expiry && `${text(userOffer.expires)}: ${getOfferTimeLeft(created_at)} | ${expiry}`;
}

function describeOwnListing(listing: Lot): ItemBanner {
  const { number_of_pending_offers: pending = 0, number_of_offers, highest_offer_price } = listing;
  const { offerList } = Account.summary.userLots;
  // A count that is missing is treated like 0: the banner then tells when the listing was put up.
  if (!pending) {
    const listedAt = getTimeFormatting('FIXED_PRICE', listing.created_at);
    return {
      gradient: gradients.black,
      heading: text(fixedPrice.yourListing),
      text: listedAt && `${text(fixedPrice.listed)}: ${listedAt}`,
    };
  }
  // Compared with undefined, so that a count of 0 is still told. What isn't known becomes an empty
  // string, which the filter below removes together with its separator.
  const known = [
    number_of_offers === undefined ? '' : `${text(offerList)}: ${number_of_offers}`,
    highest_offer_price === undefined
      ? ''
      : `${formatPrice(highest_offer_price)} ${text(userOffer.highestOffer)}`,
  ];
  return {
    gradient: gradients.blue,
    heading: `${pending} ${text(userOffer.pendingOffer)}${pending === 1 ? '' : 's'}`,
    text: known.filter(Boolean).join(' | '),
    hasOffersToManage: true,
  };
}
