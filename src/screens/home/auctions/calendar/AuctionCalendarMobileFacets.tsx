/*
 * Draws the title of an auction page with a button that opens and closes the filters. While they
 * are open, a scrolling panel holds the search bar and the facets, and a button below it leads to
 * the results. It keeps no state of its own: values come in as props, and each change goes back to
 * the page through a callback.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { OrvIcomoonIcon } from '../../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { color } from '../../../../ui/theme/tokens';
import { AuctionCalendarFacets, type FacetsProps } from './AuctionCalendarFacets';
import { AuctionSearchBar } from './AuctionSearchBar';

interface MobileFacetsProps extends FacetsProps {
  title: string;
  /**
   * Belongs to the page, so it outlasts the search bar, which is removed whenever the panel
   * closes.
   */
  searchText: string;
  search: (text: string) => void;
  /** The auctions that the filters leave, once they are known. */
  totalLots?: number;
  /**
   * Also decides the chevron, the colors of the toggle and what it tells a screen reader about
   * being expanded.
   */
  isFilterOpen: boolean;
  /**
   * Called for opening and for closing alike; the page tells them apart by whether the panel is
   * open.
   */
  onToggle: () => void;
  onShowResults: () => void;
}

/** The heading of an auction page on a phone, with the filters in a panel that opens below it. */
export function AuctionCalendarMobileFacets(props: MobileFacetsProps) {
  // The button at the bottom leaves out a total that isn't known: undefined gives 'Show Results',
  // 12 gives 'Show 12 Results'. Only undefined is dropped, so an empty result still reads 'Show 0
  // Results'.
  const { title, facetData, changeFacet, lastDay, searchText, search, isFilterOpen } = props;
  // The open toggle has a black background, so its icons and text must turn white to stay
  // readable.
  const tint = isFilterOpen ? color.white : color.lightForeground1;
  return (
    <>
      <View style={styles.titleRow}>
        <OrvText role="heading" style={[CommonTextStyles.display5Text, styles.title]}>
          {title}
        </OrvText>
        <OrvTouchableOpacity
          onPress={props.onToggle}
          ariaState={{ 'aria-expanded': isFilterOpen }}
          style={[styles.toggle, isFilterOpen && styles.openToggle]}
        >
          <OrvIcomoonIcon name="filter" size={14} color={tint} />
          <OrvText style={[CommonTextStyles.body2StrongText, { color: tint }]}>
            {appI18n.string(translationKeys.Auctions.filter.filterKeys.selectFilter)}
          </OrvText>
          <OrvIcomoonIcon
            name={isFilterOpen ? 'chevron-up' : 'chevron-down'}
            size={12}
            color={tint}
          />
        </OrvTouchableOpacity>
      </View>
      {isFilterOpen && (
        <>
          <ScrollView
            style={styles.panel}
            contentContainerStyle={styles.filters}
            keyboardShouldPersistTaps="handled"
          >
            <AuctionSearchBar {...{ searchText, search }} />
            <AuctionCalendarFacets {...{ facetData, changeFacet, lastDay }} />
          </ScrollView>
          <View style={styles.footer}>
            <OrvButton
              title={['Show', props.totalLots, 'Results']
                .filter((word) => word !== undefined)
                .join(' ')}
              onPress={props.onShowResults}
              styles={styles.showResults}
            />
          </View>
        </>
      )}
    </>
  );
}

/**
 * The panel takes the height that is left, so the footer stays in view below it while the filters
 * scroll.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: color.lightStroke1,
  },
  openToggle: { borderColor: color.black, backgroundColor: color.black },
  panel: { flex: 1 },
  // Leaves room for the calendar of a date.
  filters: { gap: 24, minHeight: 620, padding: 16 },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: color.lightStroke2 },
  showResults: { maxWidth: '100%', marginVertical: 0, borderRadius: 8 },
});
