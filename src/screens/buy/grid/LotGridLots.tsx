import { memo, useCallback, useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import type { Lot } from '../../../types/lot';
import type { GridView } from '../../../types/search';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { grays } from '../../../ui/theme/tokens';
import { useAction } from '../../../ui/useAction';
import { checkForDesktopWidth } from '../../../utils/width';
import type { AddToWatchList } from '../../lot/watch/useWatchList';
import { facetColumnWidth, gridViewGap, listingMaxWidth, listViewGap } from '../listingSizes';
import { LotGridLotsEmptyState } from './LotGridLotsEmptyState';
import { LotGridSingleLot } from './LotGridSingleLot';
import { Pagination, type PaginationProps } from './Pagination';

export interface LotGridLotsProps extends Pick<PaginationProps, 'activePage' | 'getPageRoute'> {
  items: readonly Lot[];
  gridView: GridView;
  totalPages: number;
  /** Other lots are on their way. */
  isGridLoading: boolean;
  /** Why there are no lots to show, if they couldn't be loaded. */
  errorMessage?: string;
  /** Asks for the lots again. */
  onRefresh: () => unknown;
  addToWatchList: AddToWatchList;
}

/** Of a card with the gap behind it. */
const ROW_HEIGHT = { grid: 410, list: 184 };

const CARD_WIDTH = 240;
const INSET = 16;
const COLUMN_GAP = 16;

/** As many cards side by side as the room beside the filters takes, and two at least. */
function countColumns(width: number): number {
  if (!checkForDesktopWidth(width)) return 1;
  const room = Math.min(width, listingMaxWidth) - facetColumnWidth - 2 * INSET;
  return Math.max(Math.floor((room + COLUMN_GAP) / (CARD_WIDTH + COLUMN_GAP)), 2);
}

const keyOf = (lot: Lot) => lot.lot_id;

/** The lots of a page, and the way to the other pages. */
export const LotGridLots = memo(function LotGridLots(props: LotGridLotsProps) {
  const { items, gridView, totalPages, isGridLoading, errorMessage } = props;
  const { onRefresh, addToWatchList } = props;
  const { run: refresh, isRunning } = useAction(async () => {
    await onRefresh();
  });
  const { width } = useWindowDimensions();
  const isListView = gridView === 'list';
  const columns = isListView ? 1 : countColumns(width);

  const firstShown = useRef(0);
  const keepPlace = useCallback(({ start }: { start: number }) => {
    firstShown.current = start;
  }, []);
  useEffect(() => {
    if (isGridLoading) firstShown.current = 0;
  }, [isGridLoading]);

  const renderLot = useCallback(
    ({ item, index }: { item: Lot; index: number }) => (
      <LotGridSingleLot
        lot={item}
        index={index}
        isListView={isListView}
        addToWatchList={addToWatchList}
      />
    ),
    [isListView, addToWatchList],
  );

  if (isGridLoading) {
    return <ActivityIndicator size="large" color={grays.otherTextGray} style={styles.spinner} />;
  }
  return (
    <List
      key={`${gridView}-${columns}`}
      // Laid out in another way, the list begins with the lot that it had come to.
      initialScrollIndex={firstShown.current || undefined}
      onViewableItemsChanged={keepPlace}
      numColumns={columns}
      data={items}
      renderItem={renderLot}
      keyExtractor={keyOf}
      estimatedItemSize={ROW_HEIGHT[gridView]}
      refreshing={isRunning}
      onRefresh={refresh}
      style={styles.list}
      contentContainerStyle={
        isListView ? styles.listView : [styles.gridView, columns > 1 && styles.columns]
      }
      ListEmptyComponent={
        errorMessage ? (
          <LoadFailed text={errorMessage} onRetry={onRefresh} />
        ) : (
          <LotGridLotsEmptyState />
        )
      }
      ListFooterComponent={
        totalPages > 0 && !errorMessage ? (
          <Pagination
            activePage={props.activePage}
            lastPage={totalPages}
            getPageRoute={props.getPageRoute}
          />
        ) : null
      }
    />
  );
});

const styles = StyleSheet.create({
  spinner: { marginVertical: 30 },
  list: { flex: 1 },
  listView: { gap: listViewGap, paddingTop: listViewGap, paddingHorizontal: INSET },
  gridView: { rowGap: gridViewGap, paddingTop: INSET, paddingHorizontal: INSET },
  // The list leaves half a gap beside the outer columns.
  columns: { columnGap: COLUMN_GAP, paddingHorizontal: INSET - COLUMN_GAP / 2 },
});
