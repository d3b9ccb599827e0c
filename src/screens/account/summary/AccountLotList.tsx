/*
 * Draws one list of the user's lots, either as a short preview within another page or as a full
 * list that can be pulled to refresh. useChosenLots gets the loader and keeps the chosen filter
 * and sort, while the lots themselves arrive as a prop. Both forms share the header, the row
 * renderer and what stands in for missing lots. A selling list is accompanied by the offers on a
 * listing, the other kinds by the bid modals.
 */
import { useCallback } from 'react';
import { ActivityIndicator, useWindowDimensions, View } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import type { FilterOption } from '../../../config/options';
import type { UserLotQuery } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { grays } from '../../../ui/theme/tokens';
import { useAction } from '../../../ui/useAction';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { getFilterNoDataHeading } from '../lists/accountListTexts';
import { ListBidModals } from '../lists/bidding/ListBidModals';
import { useListBidding } from '../lists/bidding/useListBidding';
import { LotListHeader } from '../lists/LotListHeader';
import { getListingKind } from '../lists/listingKind';
import { OffersOnListing } from '../lists/OffersOnListing';
import { type UserLotKind, useLotRows } from '../lists/row/lotRows';
import { UserLotRow } from '../lists/row/UserLotRow';
import { useOpenedListing } from '../lists/useOpenedListing';
import type { SetError } from '../useReports';
import { useChosenLots } from './useChosenLots';
import { ViewAllLots } from './ViewAllLots';

interface AccountLotListProps {
  /** The heading, which also tells the lists apart. */
  title: string;
  /** The first one is chosen at the start. */
  filters: readonly FilterOption[];
  sorts: readonly FilterOption[];
  /** The list as the store has it. */
  lots: readonly Lot[];
  /** Loads the list into the store. Keep it stable. */
  getUserLotList: (query: UserLotQuery) => Promise<{ success: boolean }>;
  nodataHeading: string;
  kind: UserLotKind;
  /** The first two lots alone, for a page that shows more than this list. */
  showPreview?: boolean;
  tabName?: string;
  removeFromWatchList?: (lot: Lot) => void;
  setError: SetError;
}

/**
 * Cuts only what is drawn. The prop may hold more lots, and the selling list passes all of them to
 * OffersOnListing.
 */
const PREVIEW_SIZE = 2;

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The user's lots of one kind, as the store has them. */
export function AccountLotList(props: AccountLotListProps) {
  const { title, filters, sorts, kind, showPreview, lots, setError } = props;
  const styles = pickStyles(useWindowDimensions().width);
  const { user } = useAuthProvider();
  const selectedLotTab = getListingKind(kind, props.tabName);
  const isSelling = kind === 'selling';
  const list = useChosenLots({ ...props, isSelling, selectedLotTab });
  const { choice, isLoading, hasFailed } = list;
  // Pulling down chooses the first filter again, so a list under another filter goes back to the
  // first one. Retrying after a failure goes through list.retry instead.
  const { run: refresh, isRunning: isRefreshing } = useAction(() => list.chooseFilter(filters[0]));

  // One rows object is made here and given to the bidding hook, the header and each row, so that
  // they all work with the same one.
  const rows = useLotRows(kind);
  const bidding = useListBidding(rows, setError);
  const { openBidModal } = bidding;
  // Only a selling list hands its lots over. For the other kinds the hook gets undefined, though
  // it must still be called, as hooks can't be conditional.
  const { listing, viewOffers } = useOpenedListing(isSelling ? lots : undefined);
  const { removeFromWatchList } = props;
  // Memoised so that the list gets the same renderer until something a row uses has changed. It
  // depends on openBidModal and user?.id and not on the objects holding them, which could be
  // replaced without any change that matters here.
  const renderLot = useCallback(
    ({ item }: { item: Lot }) => (
      <UserLotRow
        lot={item}
        rows={rows}
        userId={user?.id}
        onPlaceBid={openBidModal}
        onViewOffers={viewOffers}
        removeFromWatchlist={removeFromWatchList}
      />
    ),
    [rows, user?.id, openBidModal, viewOffers, removeFromWatchList],
  );

  const header = (
    <LotListHeader
      title={title}
      rows={rows}
      selectedLotTab={selectedLotTab}
      hasKindTabs={!showPreview}
      filters={filters}
      selectedFilter={choice.filter}
      filterClick={list.chooseFilter}
      sorts={sorts}
      selectedSort={choice.sort}
      sortClick={list.chooseSort}
    />
  );
  // The order matters: loading hides an earlier failure, and only a finished, successful load may
  // claim that there are no lots. With filters A and B, an empty list under A shows nodataHeading,
  // while under B the heading is built from the filter, since the user may have lots elsewhere.
  const insteadOfLots = isLoading ? (
    <View style={styles.loadingContainer}>
      <ActivityIndicator size="large" color={grays.otherTextGray} />
    </View>
  ) : hasFailed ? (
    <LoadFailed onRetry={list.retry} />
  ) : (
    <EmptyStateText
      title={
        choice.filter && choice.filter !== filters[0]
          ? getFilterNoDataHeading(choice.filter, title, props.nodataHeading)
          : props.nodataHeading
      }
    />
  );
  // While a new choice loads, or after it failed, the prop can still hold lots of the previous
  // one. An empty list in their place makes both forms show insteadOfLots. With three lots in the
  // prop, the preview shows the spinner while loading and then the first two lots with the link to
  // all.
  const shown = isLoading || hasFailed ? noLots : lots;

  return (
    <>
      {showPreview ? (
        <View>
          {header}
          {shown.slice(0, PREVIEW_SIZE).map((lot) => (
            <View key={lot.lot_id}>{renderLot({ item: lot })}</View>
          ))}
          {shown.length > 0 ? <ViewAllLots title={title} /> : insteadOfLots}
        </View>
      ) : (
        <List
          data={shown}
          renderItem={renderLot}
          keyExtractor={(lot) => lot.lot_id}
          estimatedItemSize={340}
          refreshing={isRefreshing}
          onRefresh={refresh}
          contentContainerStyle={styles.listContainer}
          ListHeaderComponent={header}
          ListEmptyComponent={insteadOfLots}
        />
      )}
      {isSelling ? (
        <OffersOnListing {...listing} lots={lots} reload={list.refresh} />
      ) : (
        <ListBidModals {...bidding} />
      )}
    </>
  );
}

/**
 * A single array outside the component, so the list gets the same empty data on each render.
 */
const noLots: readonly Lot[] = [];
