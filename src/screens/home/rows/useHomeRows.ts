import { queryOptions, useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { getLotsData } from '../../../api/lots';
import { pageConfig } from '../../../config/pageConfiguration';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';

export const UNDER_1K = 'Affordable_Fixed_Price';

/** The lots of one row, in the cache of server queries. */
export const lotRowQuery = (queryType: string) =>
  queryOptions({
    queryKey: ['lotsData', queryType],
    queryFn: async ({ client, queryKey }) => {
      const answer = await getLotsData({ queryType, size: 10 });
      const shown = client.getQueryData<typeof answer>(queryKey);
      return answer.statusCode === 200 ? answer : (shown ?? answer);
    },
    // Returning to the app or to its window reloads nothing.
    refetchOnWindowFocus: false,
  });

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
  const loadRows = useCallback(() => {
    if (!areCached) {
      getLotInfo(queryTypes);
      return;
    }
    for (const queryType of queryTypes) {
      const { queryKey } = lotRowQuery(queryType);
      // What is on its way already is new enough.
      queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
    }
  }, [areCached, queryClient, queryTypes, getLotInfo]);

  return { areCached, queryTypes, loadRows };
}
