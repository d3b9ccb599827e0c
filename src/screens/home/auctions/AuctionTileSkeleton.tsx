import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { grays } from '../../../ui/theme/tokens';
import { navBarBreakpointCheck } from '../../../utils/width';
import { tileSize, wideTileSize } from './tileSizes';

/** Holds the place of the auction tiles while they load. */
export function AuctionTileSkeleton() {
  const isWide = navBarBreakpointCheck(useWindowDimensions().width);
  const size = isWide ? wideTileSize : tileSize;
  return (
    <View aria-busy style={[styles.row, isWide && styles.grid]}>
      {['first', 'second', 'third'].map((tile) => (
        <View key={tile} style={[styles.tile, size]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingLeft: 16, overflow: 'hidden' },
  grid: { gap: 20 },
  tile: { borderRadius: 12, backgroundColor: grays.previewGray },
});
