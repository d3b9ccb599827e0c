/*
 * Renders a scrolling row of filter tabs and, beside it, a picker for the order of the list. It
 * keeps no state: the selected values come in as props, and each choice goes back through a
 * callback.
 */
import { ScrollView, View } from 'react-native';
import { userAccountFilters } from '../../../config/account/filters';
import type { FilterOption } from '../../../config/options';
import { OrvPicker } from '../../../ui/forms/OrvPicker';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { Tabs } from '../../ownLists/Tabs';
import { useRowWidth } from '../../ownLists/useRowWidth';
import type { ListingKind } from './listingKind';

interface AccountLotFiltersProps {
  selectedLotTab: ListingKind;
  /**
   * Used for the other kinds of listing only; at a fixed price the tabs come from the
   * configuration instead.
   */
  filters: readonly FilterOption[];
  /**
   * The tabs are matched by its title, so titles have to differ within a list.
   */
  selectedFilter?: FilterOption;
  filterClick: (filter: FilterOption) => void;
  sorts: readonly FilterOption[];
  /**
   * While this is falsy, the picker gets `noSort` as an extra first entry. Once an order is chosen
   * that entry is gone, so users can switch orders but not return to none.
   */
  selectedSort: string;
  sortClick: (sort: string) => void;
}

/** Stands in the picker until an order is chosen. */
const noSort: FilterOption = { title: 'Sort by', value: '' };

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The filters of a list and its order. Listings at a fixed price have filters of their own. */
export function AccountLotFilters(props: AccountLotFiltersProps) {
  const { selectedLotTab, filters, sorts } = props;
  const styles = pickStyles(useRowWidth());
  // Decides two things: which filters are shown, and that the picker is left out even if `sorts`
  // has entries.
  const isFixedPrice = selectedLotTab === 'Fixed_Price';
  return (
    <View style={styles.filterContainer}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabRow}
        role="tablist"
      >
        <Tabs
          options={isFixedPrice ? userAccountFilters.fixedPrice.all : filters}
          selected={props.selectedFilter?.title}
          onSelect={props.filterClick}
        />
      </ScrollView>
      {!isFixedPrice && sorts.length > 0 ? (
        <OrvPicker
          selectedValue={props.selectedSort}
          pickerItems={props.selectedSort ? sorts : [noSort, ...sorts]}
          onValueChange={props.sortClick}
          pickerStyles={styles.pickerContainer}
          accessibilityLabel={noSort.title}
          testID="orv-account-lot-filter-sort"
        />
      ) : null}
    </View>
  );
}
