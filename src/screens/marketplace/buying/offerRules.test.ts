/*
 * Checks the rule for opening offers by the error text it returns, and the rule for counteroffers
 * by which amounts it lets through.
 */
import { checkIfOfferIsInRange, checkIfOfferIsValid, makeOfferErrors } from './offerRules';

const { noOffer, NaN: notANumber, offerMoreThenListing, invalidOffer } = makeOfferErrors;

// The order of the checks shows here: 0 on a listing at 0 is refused as too high, not as invalid.
// "12." passes because Number reads it as 12.
test.each([
  [100, '', noOffer],
  [100, '.', notANumber],
  [100, '1.2.3', notANumber],
  [100, '100', offerMoreThenListing],
  [0, '0', offerMoreThenListing],
  [100, '000', invalidOffer],
  [100, '99', ''],
  [13, '12.', ''],
])('an offer for a listing at %d, typed as "%s": "%s"', (listingPrice, typed, error) => {
  expect(checkIfOfferIsValid(listingPrice, typed)).toBe(error);
});

test.each([
  ['seller', [60, 99.5], [59.99, 100, 120]],
  ['buyer', [1, 59.99, 99.99], [100, 101]],
])('what a %s may counter to an offer of 60 on a listing at 100', (side, accepted, refused) => {
  const isInRange = (amount: number) => checkIfOfferIsInRange(100, 60, amount, side === 'seller');
  expect([...accepted, ...refused].filter(isInRange)).toEqual(accepted);
});
