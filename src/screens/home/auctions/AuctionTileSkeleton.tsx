/*
 * Draws three gray boxes in the layout of the auction tiles, a grid in wide windows and a row in
 * narrow ones.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { grays } from '../../../ui/theme/tokens';
import { navBarBreakpointCheck } from '../../../utils/width';
import { tileGrid, tileSize } from './tileSizes';

/** Holds the place of the auction tiles while they load. */
export function AuctionTileSkeleton() {
  // The same check as in AuctionTileList, so the tiles take over the places of the boxes without a
  // jump.
  const isWide = navBarBreakpointCheck(useWindowDimensions().width);
  return (
    <View aria-busy style={isWide ? tileGrid.grid : styles.row}>
      {['first', 'second', 'third'].map((tile) => (
        <View key={tile} style={isWide && tileGrid.cell}>
          <View style={[styles.tile, isWide ? tileGrid.tile : tileSize]} />
        </View>
      ))}
    </View>
  );
}

/**
 * The row doesn't scroll: boxes that don't fit are cut off.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingLeft: 16, overflow: 'hidden' },
  tile: { borderRadius: 12, backgroundColor: grays.previewGray },
});
