import { useQuery } from '@tanstack/react-query';
import { getLotsData } from '../../../api/lots';
import { cachedCall } from '../../../api/queries';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { getKeywordsForSimilarLots, similarLotFields } from '../similarLots';

const none: Lot[] = [];

/** Lots like the one on the page; an empty list until they are there. */
export function useSimilarLots(lot?: Lot) {
  const keyword = getKeywordsForSimilarLots(similarLotFields, lot);
  const queryType = appI18n.string(translationKeys.singleLot.similar);
  const { data, refetch } = useQuery({
    ...cachedCall(['lotsData', queryType, keyword], () =>
      getLotsData({ queryType, keyword, from: 1 }),
    ),
    enabled: keyword !== '',
  });
  return { similarLots: data?.body?.lots ?? none, reloadSimilarLots: refetch };
}
