/*
 * Shows filters as a row of tabs, styled for the current window width, and passes a pressed one on
 * to the parent, which holds the selection.
 */
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { FilterOption } from '../../config/options';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { AccountLotListStyles } from './AccountLotListStyles';
import { Tabs } from './Tabs';

interface AccountFilterProps {
  filters: readonly FilterOption[];
  activeFilter?: FilterOption;
  /** Also called with the open one. */
  filterClick: (filter: FilterOption) => void;
  containerStyles?: StyleProp<ViewStyle>;
}

/**
 * Prepared once for the module; each render only picks by width.
 */
const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** A row of tabs, if there are any. */
export function AccountFilter(props: AccountFilterProps) {
  const { filters, activeFilter, filterClick, containerStyles } = props;
  // A hook, so it has to stay above the early return for an empty list.
  const styles = pickStyles(useWindowDimensions().width);
  if (filters.length === 0) return null;
  return (
    <View role="tablist" style={[styles.tabBar, containerStyles]}>
      <Tabs options={filters} selected={activeFilter?.title} onSelect={filterClick} />
    </View>
  );
}
