/*
 * Shows a spinner, a text for an empty result or the cards, depending on what it is given. Missing
 * auctions mean that they are still loading, while an empty array means that none are left, so a
 * caller must not swap one for the other.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Auction } from '../../../../types/auction';
import { List } from '../../../../ui/List';
import { EmptyStateText } from '../../../../ui/orv/info/EmptyStateText';
import { grays } from '../../../../ui/theme/tokens';
import { AuctionCard } from './AuctionCard';

interface AuctionListProps {
  /** Missing while they load. */
  auctions?: Auction[];
  /** One column in place of three. */
  isMobile: boolean;
}

const { noDataHeading, noDataSubHeading } = translationKeys.Auctions.calendar.auctionCalendarPage;

const GAP = 20;

/**
 * Outside the component, so the list gets the same function on each render.
 */
const renderCard = ({ item }: { item: Auction }) => <AuctionCard auction={item} />;

/** The cards of some auctions, or what stands in for them. */
export function AuctionList({ auctions, isMobile }: AuctionListProps) {
  if (!auctions) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={grays.otherTextGray} />
      </View>
    );
  }
  if (auctions.length === 0) {
    return (
      <EmptyStateText
        title={appI18n.string(noDataHeading)}
        subtitle={appI18n.string(noDataSubHeading)}
        containerStyles={styles.empty}
      />
    );
  }
  // The key changes with the number of columns, so a resized window builds a new list and doesn't
  // change the columns of a mounted one; its scroll position starts over. An auction without an id
  // is keyed by its place.
  return (
    <List
      data={auctions}
      renderItem={renderCard}
      keyExtractor={({ auctionId }, index) => String(auctionId ?? index)}
      numColumns={isMobile ? 1 : 3}
      key={isMobile ? 'narrow' : 'wide'}
      estimatedItemSize={400}
      style={[styles.list, !isMobile && styles.grid]}
      contentContainerStyle={isMobile ? styles.narrowContent : styles.content}
    />
  );
}

/**
 * Half of the gap is 10, so the grid reaches 10 beyond its column on each side.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  empty: { padding: 32, gap: 8 },
  list: { flex: 1 },
  // The list leaves half a gap beside the outer columns.
  grid: { marginHorizontal: -GAP / 2 },
  content: { gap: GAP, paddingBottom: 32 },
  narrowContent: { gap: GAP, paddingHorizontal: 16, paddingBottom: 32 },
});
