/*
 * Draws a bar with the shop mode tabs on one side and two icon pills on the other: one flips
 * between grid and list, the other opens the facets and carries the number of selected values. The
 * bar holds no state. What it shows comes in as props and a press goes out through a callback, so
 * nothing changes until the parent passes new props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { GridView } from '../../../types/search';
import { type IconName, OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import type { ShopMode } from '../../../utils/search/listing/routeKind';
import { ShopModeTabs } from './ShopModeTabs';

export interface LotGridMobileFiltersProps {
  shopMode: ShopMode;
  onToggleShopMode: () => void;
  gridView: GridView;
  setGridView: (view: GridView) => void;
  openFacets: () => void;
  /** The number of selected values. */
  totalBadges: number;
}

interface PillProps {
  icon: IconName;
  label: string;
  /**
   * Left out or 0, neither the number nor its brackets appear.
   */
  count?: number;
  onPress: () => void;
  testID: string;
}

/**
 * The label isn't drawn, it only names the button for screen readers: "Filter" with a count of 3
 * would be read as "Filter (3)".
 */
function Pill({ icon, label, count, onPress, testID }: PillProps) {
  return (
    <OrvTouchableOpacity
      onPress={onPress}
      accessibilityLabel={count ? `${label} (${count})` : label}
      testID={testID}
      style={styles.pill}
    >
      <OrvIcomoonIcon name={icon} size={20} color={color.lightForeground1} />
      {count ? <OrvText style={CommonTextStyles.body2StrongText}>{count}</OrvText> : null}
    </OrvTouchableOpacity>
  );
}

/** The bar above the lots. */
export const LotGridMobileFilters = memo(function LotGridMobileFilters(
  props: LotGridMobileFiltersProps,
) {
  const { gridView, setGridView } = props;
  const { gridText, listText, filterAndSort } = translationKeys.Auctions.filter.filterKeys;
  const { filters } = OrvDataTextId.buyPage;
  // The icon shows the view in force, while label, test id and press belong to the other one. In
  // grid view the pill has the grid icon, is called "List" and sets 'list'.
  const isGrid = gridView === 'grid';
  return (
    <View style={styles.bar}>
      <ShopModeTabs shopMode={props.shopMode} onToggleShopMode={props.onToggleShopMode} />
      <View style={styles.pills}>
        <Pill
          icon={isGrid ? 'shop-grid' : 'shop-list'}
          label={appI18n.string(isGrid ? listText : gridText)}
          onPress={() => setGridView(isGrid ? 'list' : 'grid')}
          testID={isGrid ? filters.listView : filters.gridView}
        />
        <Pill
          icon="shop-filter"
          label={appI18n.string(filterAndSort)}
          count={props.totalBadges}
          onPress={props.openFacets}
          testID={filters.filter}
        />
      </View>
    </View>
  );
});

/**
 * The automatic left margin of `pills` keeps them at the right edge even when ShopModeTabs draws
 * nothing beside them.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: 70,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
    backgroundColor: color.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.04)',
    zIndex: 1,
  },
  pills: { flexDirection: 'row', gap: 8, marginLeft: 'auto' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 48,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    borderRadius: 12,
  },
});
