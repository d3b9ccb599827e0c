import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { getBuyerLotOffers } from '../../../api/orders/offers';
import { cachedCall, orThrow } from '../../../api/queries';
import type { BuyerItemOffer } from '../../../types/offer';

export async function loadOffers(lotId: string): Promise<BuyerItemOffer[]> {
  return orThrow(await getBuyerLotOffers(lotId)).offers ?? [];
}

/** The user's own offers on a listing. Guests have none. */
export function useBuyerOffers(lotId?: string, userId?: string) {
  const queries = useQueryClient();
  const isWanted = lotId !== undefined && userId !== undefined;
  const ownOffers = cachedCall(['buyerOffers', userId, lotId], () => loadOffers(lotId ?? ''));
  const {
    data: offers,
    isFetchedAfterMount,
    refetch,
  } = useQuery({ ...ownOffers, enabled: isWanted });
  const reloadOffers = useCallback(async () => {
    if (isWanted) await refetch();
  }, [isWanted, refetch]);
  /** One that was just made counts until they are loaded anew, also where that fails. */
  const addOffer = (made: BuyerItemOffer) =>
    queries.setQueryData(ownOffers.queryKey, (known: BuyerItemOffer[] = []) => [
      ...known.filter(({ offer_id }) => offer_id !== made.offer_id),
      made,
    ]);
  const areOffersKnown = userId === undefined || offers !== undefined;
  return {
    offers,
    areOffersKnown,
    /** They could not be loaded. It stays so while that is tried again. */
    areOffersMissing: !areOffersKnown && isFetchedAfterMount,
    reloadOffers,
    addOffer,
  };
}
