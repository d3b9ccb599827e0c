/*
 * Puts together the title, kind tabs, totals and filters above a list. It keeps no state: the
 * title decides in the parts which of them appear, and choices go back to the list through the
 * callbacks.
 */
import type { FilterOption } from '../../../config/options';
import { checkIfMyAccountRefreshScreen } from '../../../utils/account/accountScreens';
import { AccountPageTitle } from '../../ownLists/AccountPageTitle';
import { AccountLotFilters } from './AccountLotFilters';
import { AccountLotTypeTabBar } from './AccountLotTypeTabBar';
import type { ListingKind } from './listingKind';
import type { LotRows } from './row/lotRows';
import { AccountBiddingTotal } from './totals/AccountBiddingTotal';

interface LotListHeaderProps {
  title: string;
  /** What the totals follow. */
  rows: LotRows;
  selectedLotTab: ListingKind;
  /** Whether it leads to the lots of the other kind. */
  hasKindTabs?: boolean;
  /**
   * This and the fields below are not read here; they reach AccountLotFilters through the spread
   * props.
   */
  filters: readonly FilterOption[];
  selectedFilter?: FilterOption;
  filterClick: (filter: FilterOption) => void;
  sorts: readonly FilterOption[];
  selectedSort: string;
  sortClick: (sort: string) => void;
}

/** What stands above the rows of a list and scrolls with them. */
export function LotListHeader(props: LotListHeaderProps) {
  // The tabs are on by default, so a list that does not want them has to pass false.
  const { title, rows, selectedLotTab, hasKindTabs = true } = props;
  return (
    <>
      <AccountPageTitle title={title} />
      {hasKindTabs ? <AccountLotTypeTabBar title={title} selectedLotTab={selectedLotTab} /> : null}
      <AccountBiddingTotal title={title} rows={rows} selectedLotTab={selectedLotTab} />
      {checkIfMyAccountRefreshScreen(title) ? null : <AccountLotFilters {...props} />}
    </>
  );
}
