/** Past sales to show while no lots can be loaded. */
export const staticAuctions = {
  title: 'Top Sales of the House',
  items: [
    sale(1, '1952 Harbor Gum Walt Brennan Rookie #311', 1_260_000, '08/21/2021', 1052311),
    sale(2, '1909 Crown Tobacco Otis Farrell Portrait', 984_000, '02/26/2022', 1009206),
    sale(
      3,
      '2003 Summit Exquisite Dario Vance Signed Rookie Patch',
      738_000,
      '05/22/2021',
      1103078,
    ),
    sale(4, '1986 Flagstone Marcus Dell Rookie #57, Gem Mint', 615_000, '01/30/2021', 1086057),
    sale(5, '1979 North Rink Elias Thorne Rookie #18', 492_000, '05/29/2021', 1079018),
    sale(6, '1938 Wonder Tales #1, The First Night Sentinel', 430_500, '01/13/2022', 1038001),
    sale(7, '1966 Walt Brennan Game-Worn Road Jersey', 369_000, '10/16/2021', 1066007),
    sale(8, '1999 Creature Clash First Edition Sealed Box', 307_500, '11/20/2021', 1099102),
    sale(9, '1927 Lou Castellan Signed World Final Baseball', 246_000, '06/19/2021', 1027004),
    sale(10, '1987 Pixel Quest, Sealed First Print', 184_500, '07/17/2021', 1087001),
  ],
};

function sale(
  lotNumber: number,
  title: string,
  price: number,
  timestamp: string,
  inventoryId: number,
) {
  const id = `static-lot-${String(lotNumber).padStart(3, '0')}`;
  return { id, lotNumber, title, price, timestamp, inventoryId };
}
