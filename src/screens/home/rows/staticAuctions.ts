/** Past sales to show while no lots can be loaded. */
export const staticAuctions = {
  title: 'Top Sales of the House',
  items: [
    sale(1, '1952 Harbor Gum Walt Brennan Rookie #311', 1_260_000, '2021-08-21', 1052311),
    sale(2, '1909 Crown Tobacco Otis Farrell Portrait', 984_000, '2022-02-26', 1009206),
    sale(
      3,
      '2003 Summit Exquisite Dario Vance Signed Rookie Patch',
      738_000,
      '2021-05-22',
      1103078,
    ),
    sale(4, '1986 Flagstone Marcus Dell Rookie #57, Gem Mint', 615_000, '2021-01-30', 1086057),
    sale(5, '1979 North Rink Elias Thorne Rookie #18', 492_000, '2021-05-29', 1079018),
    sale(6, '1938 Wonder Tales #1, The First Night Sentinel', 430_500, '2022-01-13', 1038001),
    sale(7, '1966 Walt Brennan Game-Worn Road Jersey', 369_000, '2021-10-16', 1066007),
    sale(8, '1999 Creature Clash First Edition Sealed Box', 307_500, '2021-11-20', 1099102),
    sale(9, '1927 Lou Castellan Signed World Final Baseball', 246_000, '2021-06-19', 1027004),
    sale(10, '1987 Pixel Quest, Sealed First Print', 184_500, '2021-07-17', 1087001),
  ],
};

/**
 * Must stay a function declaration: those are hoisted, so the list above can call it while the
 * module loads. A `const` in its place would throw there, as it wouldn't have its value yet.
 */
function sale(lotNumber: number, title: string, price: number, day: string, inventoryId: number) {
  // Lot 1 becomes `static-lot-001` and lot 10 `static-lot-010`. `StaticLotList` uses the id as its
  // key, so no two sales may have the same lot number.
  const id = `static-lot-${String(lotNumber).padStart(3, '0')}`;
  // At noon it is the same day in all of America.
  return { id, lotNumber, title, price, timestamp: `${day}T12:00:00Z`, inventoryId };
}
