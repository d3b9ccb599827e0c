import { toOutcome } from '../../api/http/failures';
import { getUserOffers } from '../../api/orders/offers';
import type { AccountOffersResponse } from '../../types/offer';

/**
 * Offers that weren't accepted. The service counts the accepted ones, too, so it is asked for more
 * until there are as many others as wanted.
 */
export async function loadUnaccepted(
  status?: string,
  wanted = 0,
  limit = wanted,
): Promise<AccountOffersResponse> {
  const answer = await getUserOffers(status, limit || undefined);
  if (!toOutcome(answer).ok) return answer;
  const offers = answer.offers.filter(({ offerStatus }) => offerStatus !== 'ACCEPTED');
  const isCutOff = answer.offers.length >= limit && answer.total > limit;
  const missing = wanted - offers.length;
  return isCutOff && missing > 0
    ? loadUnaccepted(status, wanted, limit + missing)
    : { ...answer, offers };
}
