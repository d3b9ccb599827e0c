/*
 * Shows a skeleton while lots are expected, nothing when there are none, and otherwise the list
 * with a divider below it.
 */
import { StyleSheet } from 'react-native';
import { pageConfig } from '../../../config/pageConfiguration';
import { useAppSelector } from '../../../store/hooks';
import type { UserLots } from '../../../store/slices/common';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { LotList, type LotListProps } from '../../lot/row/LotList';
import { LotRowSkeleton } from './LotRowSkeleton';

interface WatchListRowProps extends Pick<LotListProps, 'addToWatchList'> {
  /** Its ids and its lots arrive apart. */
  watchlist?: UserLots;
}

/** The lots that the user watches. Nothing while there are none. */
export function WatchListRow({ watchlist = {}, addToWatchList }: WatchListRowProps) {
  const { lots, lotIds, showError } = watchlist;
  const wasEmpty = useAppSelector(({ storage }) => storage.isWatchListEmpty);
  // Once the ids are here they decide: `[]` means that there is nothing to wait for. Until then
  // the stored flag does, so a list known to be empty shows no skeleton that would only vanish
  // again.
  const isAwaited = lotIds ? lotIds.length > 0 : !wasEmpty;
  if (!lots && !showError && isAwaited) return <LotRowSkeleton />;
  // A failed load without lots ends here too.
  if (!lots?.length) return null;
  return (
    <>
      <LotList
        title={pageConfig.home.userLots.watchlist}
        items={lots}
        addToWatchList={addToWatchList}
      />
      <OrvDivider dividerStyles={styles.divider} />
    </>
  );
}

const styles = StyleSheet.create({ divider: { marginVertical: 0 } });
