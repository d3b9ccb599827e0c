import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import { getBuyerLotOffers } from '../../../api/orders/offers';
import { cachedCall, orThrow } from '../../../api/queries';
import type { BuyerItemOffer } from '../../../types/offer';

export async function loadOffers(lotId: string): Promise<BuyerItemOffer[]> {
  return orThrow(await getBuyerLotOffers(lotId)).offers ?? [];
}

/** The user's own offers on a listing. Guests have none. */
export function useBuyerOffers(lotId?: string, userId?: string) {
  const isWanted = lotId !== undefined && userId !== undefined;
  const {
    data: offers,
    isFetchedAfterMount,
    refetch,
  } = useQuery({
    ...cachedCall(['buyerOffers', userId, lotId], () => loadOffers(lotId ?? '')),
    enabled: isWanted,
  });
  const reloadOffers = useCallback(async () => {
    if (isWanted) await refetch();
  }, [isWanted, refetch]);
  const areOffersKnown = userId === undefined || offers !== undefined;
  return {
    offers,
    areOffersKnown,
    /** They could not be loaded. It stays so while that is tried again. */
    areOffersMissing: !areOffersKnown && isFetchedAfterMount,
    reloadOffers,
  };
}
