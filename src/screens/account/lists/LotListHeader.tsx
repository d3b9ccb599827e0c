import { useWindowDimensions, View } from 'react-native';
import type { FilterOption } from '../../../config/options';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { checkIfMyAccountRefreshScreen } from '../../../utils/account/accountScreens';
import { AccountLotFilters } from './AccountLotFilters';
import { AccountLotListStyles } from './AccountLotListStyles';
import { AccountLotTypeTabBar } from './AccountLotTypeTabBar';
import type { ListingKind } from './listingKind';
import { AccountBiddingTotal } from './totals/AccountBiddingTotal';

interface LotListHeaderProps {
  title: string;
  selectedLotTab: ListingKind;
  /** Whether it leads to the lots of the other kind. */
  hasKindTabs?: boolean;
  filters: readonly FilterOption[];
  selectedFilter?: FilterOption;
  filterClick: (filter: FilterOption) => void;
  sorts: readonly FilterOption[];
  selectedSort: string;
  sortClick: (sort: string) => void;
}

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** What stands above the rows of a list and scrolls with them. */
export function LotListHeader(props: LotListHeaderProps) {
  const { title, selectedLotTab, hasKindTabs = true } = props;
  const styles = pickStyles(useWindowDimensions().width);
  return (
    <>
      <View style={styles.titleContainer}>
        <OrvText role="heading" style={styles.titleText}>
          {title}
        </OrvText>
      </View>
      {hasKindTabs ? <AccountLotTypeTabBar title={title} selectedLotTab={selectedLotTab} /> : null}
      <AccountBiddingTotal title={title} selectedLotTab={selectedLotTab} />
      {checkIfMyAccountRefreshScreen(title) ? null : <AccountLotFilters {...props} />}
    </>
  );
}
