import { useDeferredValue } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Auction } from '../../../types/auction';
import { OwnPlace } from '../../../ui/OwnPlace';
import { navBarBreakpointCheck } from '../../../utils/width';
import { AuctionTile } from './AuctionTile';
import { tileGrid } from './tileSizes';

/** How many of them a phone shows before anybody scrolls. */
const IN_SIGHT = 2;

/** Auction tiles in a row that scrolls sideways; wide windows have room for all of them. */
export function AuctionTileList({ auctions }: { auctions: readonly Auction[] }) {
  const isWide = navBarBreakpointCheck(useWindowDimensions().width);
  // The others are drawn a moment later, so that the first ones don't wait for them.
  const count = useDeferredValue(auctions.length, IN_SIGHT);
  const tiles = (isWide ? auctions : auctions.slice(0, count)).map((auction, index) => (
    <OwnPlace key={`${auction.title}-${auction.auctionId}`}>
      {() => (
        <AuctionTile
          index={index + 1}
          status={auction.status}
          auctionId={auction.auctionId}
          auctionName={auction.title}
          startTimestamp={auction.startTimestamp}
          endTimestamp={auction.endTimestamp}
          imageSource={auction.primaryImage}
          containerStyles={isWide && tileGrid.tile}
        />
      )}
    </OwnPlace>
  ));
  if (isWide) {
    return (
      <View style={tileGrid.grid}>
        {tiles.map((tile) => (
          <View key={tile.key} style={tileGrid.cell}>
            {tile}
          </View>
        ))}
      </View>
    );
  }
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

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, gap: 12 } });
