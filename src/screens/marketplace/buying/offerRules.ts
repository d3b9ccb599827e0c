import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';

const { noOffer, numericValue, offerMoreThenListing, nonValidOffer } =
  translationKeys.fixedPrice.checkout.error;

export const makeOfferErrors = {
  noOffer: appI18n.string(noOffer),
  NaN: appI18n.string(numericValue),
  offerMoreThenListing: appI18n.string(offerMoreThenListing),
  invalidOffer: appI18n.string(nonValidOffer),
};

/** What is wrong with a buyer's opening offer as it was typed, or an empty text. */
export function checkIfOfferIsValid(listingPrice: number | undefined, offerAmount: string): string {
  if (!offerAmount) return makeOfferErrors.noOffer;
  const offer = Number(offerAmount);
  if (Number.isNaN(offer)) return makeOfferErrors.NaN;
  if (offer >= (listingPrice ?? Number.POSITIVE_INFINITY))
    return makeOfferErrors.offerMoreThenListing;
  return offer <= 0 ? makeOfferErrors.invalidOffer : '';
}

/**
 * Whether a counteroffer is one. It stays below the listed price, if that is known; a seller's isn't
 * less than the offer that it answers.
 */
export function checkIfOfferIsInRange(
  listingPrice = Number.POSITIVE_INFINITY,
  offerPrice = 0,
  amount: number,
  isSeller: boolean,
): boolean {
  if (amount >= listingPrice) return false;
  return !isSeller || !(offerPrice > amount);
}
