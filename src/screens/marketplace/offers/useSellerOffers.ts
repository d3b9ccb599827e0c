import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { getSellerLotOffers } from '../../../api/orders/offers';
import { cachedCall } from '../../../api/queries';
import type { Lot } from '../../../types/lot';
import type { LotOffer, OfferStatus } from '../../../types/offer';
import { useAction } from '../../../ui/useAction';
import { takesOffers } from './offerState';
import { useOfferNews } from './useWaitForAnswers';

export const OFFER_PAGE_SIZE = 12;

/** The tabs of the offers on a listing: what the service calls them, and what they show. */
const offerTabs = {
  active: { status: 'pending', shown: ['PENDING', 'COUNTERED'] },
  closed: { status: 'closed', shown: ['EXPIRED', 'ACCEPTED', 'DECLINED'] },
} satisfies Record<string, { status: string; shown: OfferStatus[] }>;

export type OfferTab = keyof typeof offerTabs;

interface SellerOffersOptions {
  lot: Lot;
  tab: OfferTab;
  /** Counted from 1. */
  page: number;
}

/** One page of the offers on a listing of the user's own. Nothing is kept: an answer changes them. */
export function useSellerOffers({ lot, tab, page }: SellerOffersOptions) {
  const { status, shown } = offerTabs[tab];
  // One more than is shown tells whether there is another page.
  const limit = OFFER_PAGE_SIZE * page + 1;
  const { data, isPending, isLoadingError, refetch } = useQuery({
    ...cachedCall(['sellerOffers', lot.lot_id, status, limit], () =>
      getSellerLotOffers(lot.lot_id, limit, status),
    ),
    gcTime: 0,
  });

  useOfferNews(takesOffers(lot), refetch);
  const { run: reload, isRunning: isReloading } = useAction(refetch);

  const offers = data?.offers ?? [];
  // While another page loads, and after that failed, there are as many pages as before.
  const [counts, setCounts] = useState({ active: 0, closed: 0 });
  if (data && counts[tab] !== offers.length) setCounts({ ...counts, [tab]: offers.length });
  const loadedCount = data ? offers.length : counts[tab];
  // Answers may have left fewer pages than there were.
  const lastPage = Math.max(1, Math.ceil(loadedCount / OFFER_PAGE_SIZE));
  const shownPage = Math.min(page, lastPage);
  return {
    offers: offers
      .slice(OFFER_PAGE_SIZE * (shownPage - 1), OFFER_PAGE_SIZE * shownPage)
      .filter(
        ({ offerStatus }: LotOffer) =>
          !offerStatus || (shown as OfferStatus[]).includes(offerStatus),
      ),
    page: shownPage,
    loadedCount,
    isLoading: isPending || isReloading,
    isLoadingError,
    reload,
  };
}
