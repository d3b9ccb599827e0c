import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { getLotsData } from '../../../api/lots';
import { cachedCall } from '../../../api/queries';
import { pageConfig } from '../../../config/pageConfiguration';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';

export const UNDER_1K = 'Affordable_Fixed_Price';

/** The lots of one row, in the cache of server queries. */
export const lotRowQuery = (queryType: string) =>
  cachedCall(['lotsData', queryType], () => getLotsData({ queryType, size: 10 }));

/** Which rows Home has, whether they live in the query cache, and how to load them anew. */
export function useHomeRows(getLotInfo: (queryTypes: string[]) => unknown) {
  const { enabled, variables } = useDecision(FeatureFlagsEnum.queryCache).decision;
  const areCached = enabled && variables.HomePageLots === true;
  const hasUnder1K = useDecision(FeatureFlagsEnum.homepageUnder1K).decision.enabled;
  const queryClient = useQueryClient();

  const queryTypes = useMemo(
    () => pageConfig.home.lots.filter((queryType) => hasUnder1K || queryType !== UNDER_1K),
    [hasUnder1K],
  );
  const loadRows = useCallback(async () => {
    if (!areCached) {
      await getLotInfo(queryTypes);
      return;
    }
    await Promise.all(
      queryTypes.map((queryType) => {
        const { queryKey } = lotRowQuery(queryType);
        // What is on its way already is new enough.
        return queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
      }),
    );
  }, [areCached, queryClient, queryTypes, getLotInfo]);

  return { areCached, queryTypes, loadRows };
}
