import { GlobalFacetsEnum } from './facets';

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
      GlobalFacetsEnum.featuredCategories,
      GlobalFacetsEnum.category,
      GlobalFacetsEnum.itemType,
      GlobalFacetsEnum.subCategory,
      GlobalFacetsEnum.tags,
      GlobalFacetsEnum.player,
      GlobalFacetsEnum.sport,
      GlobalFacetsEnum.team,
      GlobalFacetsEnum.season,
      GlobalFacetsEnum.manufacturer,
      GlobalFacetsEnum.grade,
      GlobalFacetsEnum.set,
      GlobalFacetsEnum.certification,
      GlobalFacetsEnum.showOnly,
    ],
    deprecatedFacets: [
      GlobalFacetsEnum.auctions,
      GlobalFacetsEnum.allowOffers,
      GlobalFacetsEnum.year,
      GlobalFacetsEnum.featuredCategories,
      GlobalFacetsEnum.category,
      GlobalFacetsEnum.itemType,
      GlobalFacetsEnum.subCategory,
      GlobalFacetsEnum.tags,
      GlobalFacetsEnum.player,
      GlobalFacetsEnum.sport,
      GlobalFacetsEnum.team,
      GlobalFacetsEnum.season,
      GlobalFacetsEnum.manufacturer,
      GlobalFacetsEnum.grade,
      GlobalFacetsEnum.set,
      GlobalFacetsEnum.price,
      GlobalFacetsEnum.certification,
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
      GlobalFacetsEnum.featuredCategories,
      GlobalFacetsEnum.itemType,
      GlobalFacetsEnum.category,
      GlobalFacetsEnum.subCategory,
      GlobalFacetsEnum.tags,
      GlobalFacetsEnum.player,
      GlobalFacetsEnum.sport,
      GlobalFacetsEnum.team,
      GlobalFacetsEnum.season,
      GlobalFacetsEnum.manufacturer,
      GlobalFacetsEnum.grade,
      GlobalFacetsEnum.set,
      GlobalFacetsEnum.certification,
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
