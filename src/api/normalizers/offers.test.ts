/*
 * Holds both offer normalizers to one contract: without a list of offers the outcome isn't ok,
 * whatever the status code says.
 */
import { toOutcome } from '../http/failures';
import { NormalizeAccountOffersResponse, NormalizeLotOffersResponse } from './offers';

test.each([NormalizeAccountOffersResponse, NormalizeLotOffersResponse])(
  'a reply without offers has failed, an offer without a price has none: %p',
  (normalize) => {
    expect(toOutcome(normalize({ statusCode: 200, total: 13 })).ok).toBe(false);
    // The text entry is dropped as no record, and the null price becomes undefined instead of 0.
    const offers = [{ offerId: 'a', offerPrice: null, lotPrice: '12.50' }, 'none'];
    const answer = normalize({ statusCode: 200, offers });
    expect(toOutcome(answer).ok).toBe(true);
    expect(answer.offers).toEqual([{ offerId: 'a', lotPrice: 12.5 }]);
  },
);
