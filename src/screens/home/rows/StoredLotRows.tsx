/*
 * Draws the store's rows in the order of `pageConfig.home.lots`, whatever order the store has them
 * in, and leaves out those without lots.
 */
import { pageConfig } from '../../../config/pageConfiguration';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { HomeRows } from '../../../store/slices/home';
import { HomeLotRow, type HomeLotRowProps } from './HomeLotRow';
import { StaticLotList } from './StaticLotList';

interface StoredLotRowsProps extends Pick<HomeLotRowProps, 'addToWatchList'> {
  rows?: HomeRows;
}

/** The rows of Home that the store holds, or past sales while it has none. */
export function StoredLotRows({ rows = {}, addToWatchList }: StoredLotRowsProps) {
  const isOldSiteGone = useDecision(FeatureFlagsEnum.removeLegacySiteReferences).decision.enabled;
  // A missing `total` counts as 0 and a failed row doesn't count. For an empty `rows` this is
  // false, so past sales can also show before the first answer.
  const hasLots = Object.values(rows).some(({ showError, total = 0 }) => !showError && total > 0);
  return (
    <>
      {!hasLots && !isOldSiteGone && <StaticLotList />}
      {pageConfig.home.lots.map((queryType) => {
        const lots = rows[queryType]?.lots;
        return lots?.length ? (
          <HomeLotRow key={queryType} {...{ queryType, lots, addToWatchList }} />
        ) : null;
      })}
    </>
  );
}
