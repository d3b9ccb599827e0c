import { toOutcome } from '../../api/http/failures';
import { getUserOffers } from '../../api/orders/offers';
import type { AccountOffersResponse } from '../../types/offer';

/**
 * Offers that weren't accepted. The service counts the accepted ones, too, so it is asked for more
 * until there are as many others as wanted.
 */
export async function loadUnaccepted(
  status?: string,
  wanted?: number,
  limit = wanted,
): Promise<AccountOffersResponse> {
  const answer = await getUserOffers(status, limit);
  if (!toOutcome(answer).ok) return answer;
  const offers = answer.offers.filter(({ offerStatus }) => offerStatus !== 'ACCEPTED');
  // Without a limit it gives its own first page.
  const asked = limit ?? answer.offers.length;
  const isCutOff = answer.offers.length >= asked && answer.total > asked;
  const missing = (wanted ?? asked) - offers.length;
  return isCutOff && missing > 0
    ? loadUnaccepted(status, wanted ?? asked, asked + missing)
    : { ...answer, offers };
}
