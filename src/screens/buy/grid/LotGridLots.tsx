import { memo, useCallback } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import type { Lot } from '../../../types/lot';
import type { GridView } from '../../../types/search';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { grays } from '../../../ui/theme/tokens';
import { useAction } from '../../../ui/useAction';
import type { AddToWatchList } from '../../lot/watch/useWatchList';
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

const listViewGap = 4;
const gridViewGap = 36;

/** Of a card with the gap behind it. */
const ROW_HEIGHT = { grid: 410, list: 184 };

const keyOf = (lot: Lot) => lot.lot_id;

/** The lots of a page, and the way to the other pages. */
export const LotGridLots = memo(function LotGridLots(props: LotGridLotsProps) {
  const { items, gridView, totalPages, errorMessage, onRefresh, addToWatchList } = props;
  const { run: refresh, isRunning } = useAction(async () => {
    await onRefresh();
  });
  const { inset } = pickStyles(useWindowDimensions().width);
  const isListView = gridView === 'list';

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

  if (props.isGridLoading) {
    return <ActivityIndicator size="large" color={grays.otherTextGray} style={styles.spinner} />;
  }
  return (
    <List
      key={gridView}
      data={items}
      renderItem={renderLot}
      keyExtractor={keyOf}
      estimatedItemSize={ROW_HEIGHT[gridView]}
      refreshing={isRunning}
      onRefresh={refresh}
      style={styles.list}
      contentContainerStyle={[inset, isListView ? styles.listView : styles.gridView]}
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

const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({ inset: {} }),
  mobileStyle: StyleSheet.create({ inset: { paddingHorizontal: 16 } }),
});

const styles = StyleSheet.create({
  spinner: { marginVertical: 30 },
  list: { flex: 1 },
  listView: { gap: listViewGap, paddingTop: listViewGap },
  gridView: { gap: gridViewGap, paddingTop: 16 },
});
