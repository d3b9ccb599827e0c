/*
 * Draws a row of page buttons from the entries of createPages, between arrows to the previous and
 * the next page. A press on one of them runs `open`, which reports the page, works out its route
 * and pushes another Buy screen. The row keeps no page of its own: `activePage` and `lastPage`
 * come from the parent.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { RootScreens } from '../../../config/routes';
import type { BuyRouteParams } from '../../../types/routes';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize, grays } from '../../../ui/theme/tokens';
import { createPages, GAP } from './createPages';

export interface PaginationProps {
  activePage: number;
  /**
   * With 0 or 1, and page 1 active, the row is the single entry 1 without arrows.
   */
  lastPage: number;
  /**
   * Called before the new screen is pushed, whether or not `getPageRoute` is given.
   */
  changePage?: (page: number) => void;
  /** What the listing of a page is opened with. Otherwise the current route's parameters. */
  getPageRoute?: (page: number) => BuyRouteParams;
  /** Without effect: there is one look. */
  pallet?: 'PAGES';
}

/** The pages of a listing. A press opens the page on top, so that the way back leads here. */
export const Pagination = memo(function Pagination(props: PaginationProps) {
  const { activePage, lastPage, changePage, getPageRoute } = props;
  const navigation = useNavigation();
  const { params } = useRoute();
  // It stands below the lots, and mustn't keep them waiting.
  const isDue = useDeferredValue(true, false);

  // Without `getPageRoute` the current parameters are kept and only `page` is replaced. Spreading
  // parameters that are undefined adds nothing.
  const open = (page: number) => {
    changePage?.(page);
    const route = getPageRoute?.(page) ?? { ...params, page };
    navigation.dispatch(StackActions.push(RootScreens.buy, route));
  };
  // An arrow that would lead out of the range is left out: on page 1 the left one would open page
  // 0.
  const renderArrow = (direction: 'left' | 'right', page: number) =>
    page > 0 && page <= lastPage ? (
      <OrvTouchableOpacity
        onPress={() => open(page)}
        accessibilityLabel={direction}
        style={styles.arrow}
      >
        <OrvIcomoonIcon
          name={`angle-${direction}`}
          size={fontSize.large}
          color={color.lightForeground1}
        />
      </OrvTouchableOpacity>
    ) : null;

  // The deferred value is false in the first render and turns true in a later one of low priority.
  // This return has to stay below the hooks, whose order must not change.
  if (!isDue) return null;
  // The position is part of the keys because GAP can occur twice, as in 1 … 4 5 6 … 20.
  return (
    <View style={styles.row}>
      {renderArrow('left', activePage - 1)}
      {createPages(activePage, lastPage).map((page, position) =>
        page === GAP ? (
          <View key={`gap-${position}`} style={styles.gap}>
            <OrvText style={CommonTextStyles.body3Text}>...</OrvText>
          </View>
        ) : (
          <OrvTouchableOpacity
            key={`${page}-${position}`}
            onPress={() => open(page)}
            accessibilityLabel={String(page)}
            aria-current={page === activePage ? 'page' : undefined}
            hitSlop={4}
            style={[styles.page, page === activePage && styles.activePage]}
          >
            <OrvText maxFontSizeMultiplier={1.3} style={CommonTextStyles.body2Text}>
              {page}
            </OrvText>
          </OrvTouchableOpacity>
        ),
      )}
      {renderArrow('right', activePage + 1)}
    </View>
  );
});

/**
 * A `hitSlop` of 4 on each side brings the 32 high page buttons to the 40 of the arrows.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 50,
    marginVertical: 16,
  },
  arrow: { width: 32, height: 40, alignItems: 'center', justifyContent: 'center' },
  page: {
    minWidth: 32,
    height: 32,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: grays.lightest,
  },
  activePage: { backgroundColor: color.lightGreen },
  gap: { width: 14, height: 14, alignItems: 'center', justifyContent: 'center' },
});
