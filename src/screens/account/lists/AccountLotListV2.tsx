/*
 * Shows one list of the user's lots with its header, and holds the chosen filter and sort. These
 * go with the title, kind and tab into a query, and useUserLots loads the lots for it. The loaded
 * data feeds the list directly and, through an effect, the shared rows object, which the header,
 * the rows and the bidding all work with. Removing a lot and answering offers end in a refetch,
 * while a row that may have missed updates calls catchUp. Selling lists open offers above the
 * rows, and the others open the bidding modals.
 */
import { useCallback, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import type { FilterOption } from '../../../config/options';
import type { Lot } from '../../../types/lot';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { useAction } from '../../../ui/useAction';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import type { SetError } from '../useReports';
import { getFilterNoDataHeading } from './accountListTexts';
import { ListBidModals } from './bidding/ListBidModals';
import { useListBidding } from './bidding/useListBidding';
import { LotListHeader } from './LotListHeader';
import { getListingKind } from './listingKind';
import { getListQuery } from './listQuery';
import { OffersOnListing } from './OffersOnListing';
import { type UserLotKind, useLotRows } from './row/lotRows';
import { UserLotRow } from './row/UserLotRow';
import { useOpenedListing } from './useOpenedListing';
import { type LoadUserLots, useUserLots } from './useUserLots';
import { useWatchListRemoval } from './useWatchListRemoval';

export interface LotListSetUp {
  /** The heading, which also tells the lists apart. */
  title: string;
  /** The first one is chosen at the start. */
  filters: readonly FilterOption[];
  sorts: readonly FilterOption[];
  getUserLotList: LoadUserLots;
  /** What the list says when it is empty. */
  nodataHeading: string;
  /**
   * Decides more than the look of a row: "selling" brings the offers, and other kinds bring the
   * bidding.
   */
  kind: UserLotKind;
  /** The offers on its listings can be answered there. */
  showsOffers?: boolean;
}

interface AccountLotListProps extends LotListSetUp {
  tabName?: string;
  setError: SetError;
}

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The lots that the user watches, bids on or sells. */
export function AccountLotListV2(props: AccountLotListProps) {
  const { title, filters, kind, showsOffers, tabName, setError } = props;
  const styles = pickStyles(useWindowDimensions().width);
  const { user } = useAuthProvider();
  const selectedLotTab = getListingKind(kind, tabName);
  const [filter, setFilter] = useState<FilterOption>();
  const [sort, setSort] = useState<string>();
  // The first filter shapes the query from the start, but "filter" stays undefined until the user
  // picks one. The empty list relies on that to choose between its general heading and the one for
  // the filter.
  const selectedFilter = filter ?? filters[0];
  const query = getListQuery({
    title,
    isSelling: kind === 'selling',
    selectedLotTab,
    filter: selectedFilter,
    sort,
  });
  const { data, isLoadingError, refetch, catchUp } = useUserLots(
    `${title}-lots`,
    query,
    props.getUserLotList,
  );
  // Only the pull to refresh runs through this. The other callers use refetch itself, so their
  // reloads do not set isRefreshing.
  const { run: refresh, isRunning: isRefreshing } = useAction(refetch);

  const rows = useLotRows(kind);
  // Hands each new answer to the rows after rendering; until the first one arrives there is
  // nothing to hand over.
  useEffect(() => {
    if (data) rows.update(data);
  }, [rows, data]);

  const bidding = useListBidding(rows, setError);
  const { openBidModal } = bidding;
  // The hook has to run for each kind, so lists that do not sell pass undefined and give it no
  // listings to open.
  const { listing, viewOffers } = useOpenedListing(kind === 'selling' ? data?.lots : undefined);

  const removeFromWatchlist = useWatchListRemoval(refetch, setError);
  // Kept stable because a new renderItem makes the list render its rows again. Whatever a row uses
  // from here has to be among the dependencies.
  const renderLotItem = useCallback(
    ({ item }: { item: Lot }) => (
      <UserLotRow
        lot={item}
        rows={rows}
        userId={user?.id}
        onPlaceBid={openBidModal}
        onViewOffers={showsOffers ? viewOffers : undefined}
        removeFromWatchlist={removeFromWatchlist}
        onMissed={catchUp}
      />
    ),
    [rows, user?.id, removeFromWatchlist, openBidModal, showsOffers, viewOffers, catchUp],
  );

  return (
    <>
      <List
        data={data?.lots ?? noLots}
        renderItem={renderLotItem}
        keyExtractor={(lot) => lot.lot_id}
        estimatedItemSize={340}
        refreshing={isRefreshing}
        onRefresh={refresh}
        contentContainerStyle={styles.listContainer}
        ListHeaderComponent={
          <LotListHeader
            {...props}
            rows={rows}
            selectedLotTab={selectedLotTab}
            selectedFilter={selectedFilter}
            filterClick={setFilter}
            selectedSort={query.sortType}
            sortClick={setSort}
          />
        }
        ListEmptyComponent={
          isLoadingError ? (
            <LoadFailed onRetry={refetch} />
          ) : (
            <EmptyStateText
              title={
                filter
                  ? getFilterNoDataHeading(filter, title, props.nodataHeading)
                  : props.nodataHeading
              }
              isLoading={!data}
            />
          )
        }
      />
      {kind === 'selling' ? (
        <OffersOnListing {...listing} lots={data?.lots} reload={refetch} />
      ) : (
        <ListBidModals {...bidding} />
      )}
    </>
  );
}

/**
 * One shared array, so the list gets the same data on each render until something has loaded.
 */
const noLots: Lot[] = [];
