import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Auction } from '../../../types/auction';
import { navBarBreakpointCheck } from '../../../utils/width';
import { AuctionTile } from './AuctionTile';
import { wideTileSize } from './tileSizes';

/** Auction tiles in a row that scrolls sideways; wide windows have room for all of them. */
export function AuctionTileList({ auctions }: { auctions: readonly Auction[] }) {
  const isWide = navBarBreakpointCheck(useWindowDimensions().width);
  const tiles = auctions.map((auction, index) => (
    <AuctionTile
      key={`${auction.title}-${auction.auctionId}`}
      index={index + 1}
      status={auction.status}
      auctionId={auction.auctionId}
      auctionName={auction.title}
      startTimestamp={auction.startTimestamp}
      endTimestamp={auction.endTimestamp}
      imageSource={auction.primaryImage}
      containerStyles={isWide && styles.wideTile}
    />
  ));
  if (isWide) return <View style={styles.grid}>{tiles}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {tiles}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, paddingHorizontal: 16 },
  wideTile: wideTileSize,
});
