/** Of the tiles in a row, and of those that stand side by side in a wide window. */
export const tileSize = { width: 300, height: 216 };
export const wideTileSize = { width: 366, height: 248 };
