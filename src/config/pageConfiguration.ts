import { GlobalFacetsEnum, valueFacetKeys } from './facets';

/** The filters by value, with one of all filters moved to the place before another. */
function getValueFacetsWith(moved: string, next: string): string[] {
  const others = valueFacetKeys.filter((key) => key !== moved);
  return others.flatMap((key) => (key === next ? [moved, key] : [key]));
}

/** What single pages ask for and show, and in which order. */
export const pageConfig = {
  home: {
    lots: ['Featured', 'Affordable_Fixed_Price', 'Most_Views', 'Most_Bids', 'Highest_Bids'],
    userLots: { watchlist: 'Watch List' },
  },
  auction: {
    facets: [
      GlobalFacetsEnum.auctions,
      GlobalFacetsEnum.allowOffers,
      GlobalFacetsEnum.sort,
      GlobalFacetsEnum.year,
      GlobalFacetsEnum.price,
      ...valueFacetKeys,
      GlobalFacetsEnum.showOnly,
    ],
    deprecatedFacets: [
      GlobalFacetsEnum.auctions,
      GlobalFacetsEnum.allowOffers,
      GlobalFacetsEnum.year,
      ...getValueFacetsWith(GlobalFacetsEnum.price, GlobalFacetsEnum.certification),
      GlobalFacetsEnum.showOnly,
    ],
    /** Parameters of the Buy route that count as filters. */
    search: [
      GlobalFacetsEnum.categoryType,
      GlobalFacetsEnum.auctions,
      GlobalFacetsEnum.allowOffers,
      GlobalFacetsEnum.sort,
      GlobalFacetsEnum.price,
      GlobalFacetsEnum.year,
      GlobalFacetsEnum.search,
      ...getValueFacetsWith(GlobalFacetsEnum.itemType, GlobalFacetsEnum.category),
      GlobalFacetsEnum.showOnly,
      GlobalFacetsEnum.minPrice,
      GlobalFacetsEnum.maxPrice,
      GlobalFacetsEnum.minYear,
      GlobalFacetsEnum.maxYear,
    ],
  },
  singleLot: {
    lotDetails: [
      'player',
      'season',
      'sport',
      'team',
      'manufacturer',
      'grade',
      'set',
      'player_subject',
    ],
  },
  account: { userLots: ['watchlistLots', 'winningLots', 'outbidLots'] },
};

/** Labels of lot details that don't show under their own key. */
export const OrvLotMetaDataMapping: Record<string, string | undefined> = {
  player_subject: 'Player',
};

/** The crumbs above a lot, before the lot's own names are filled in. */
export const singleAuctionBreadCrumbs = [
  { title: 'Home' },
  { title: 'Auction' },
  { title: 'Category' },
  { title: 'SubCategory' },
  { title: 'id' },
];
