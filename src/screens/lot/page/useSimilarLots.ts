import { useQuery } from '@tanstack/react-query';
import { getLotsData } from '../../../api/lots';
import { cachedCall } from '../../../api/queries';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { getKeywordsForSimilarLots, similarLotFields } from '../similarLots';

const none: Lot[] = [];

interface LikenessOptions {
  /** What makes lots alike. */
  fields?: readonly (keyof Lot)[];
  /** Looks for them in this auction only. */
  auctionId?: string;
}

/** Lots like the one on the page; an empty list until they are there. */
export function useSimilarLots(
  lot?: Lot,
  { fields = similarLotFields, auctionId }: LikenessOptions = {},
) {
  const keyword = getKeywordsForSimilarLots(fields, lot);
  const queryType = appI18n.string(translationKeys.singleLot.similar);
  const { data, refetch } = useQuery({
    ...cachedCall(['lotsData', queryType, keyword, auctionId], () =>
      getLotsData({ queryType, keyword, from: 1, auctionId: auctionId && [auctionId] }),
    ),
    enabled: keyword !== '',
  });
  const reloadSimilarLots = () => {
    if (keyword) refetch();
  };
  return { similarLots: data?.body?.lots ?? none, reloadSimilarLots };
}
