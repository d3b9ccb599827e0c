import { StyleSheet } from 'react-native';

/** Of the tiles in a row that scrolls sideways. Large texts make them higher. */
export const tileSize = { width: 300, minHeight: 216 };

/** Three tiles side by side fill a wide window. Each stands in a cell, half a gap from its edges. */
export const tileGrid = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingHorizontal: 6 },
  cell: { width: `${100 / 3}%`, paddingHorizontal: 10 },
  tile: { width: '100%', minHeight: 248, flexGrow: 1 },
});
