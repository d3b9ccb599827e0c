/**
 * Holds the texts for auctions in two tables that `en` keeps apart as `Auction` and `Auctions`.
 * Their keys differ by little and their texts do too: `Auction.auctionStarts` gives 'Auction
 * Starts', while `Auctions.tile.auctionStarts` gives 'Auction Starts:' with a colon, ready for a
 * date after it. Within `auction`, `auctionStart` is 'Started' and `auctionStarts` is 'Auction
 * Starts', so one letter decides between past and future. None of these texts takes a placeholder,
 * so `string` needs no parameters for them.
 */
export const auction = {
  auctionEnds: 'Ended',
  auctionStart: 'Started',
  auctionStarts: 'Auction Starts',
  extendedBiddingStarts: 'Extended Bidding Starts',
};

/** The sold-items filter and the calendar's facets are compared by their texts. */
export const auctions = {
  altTitle: 'Live Auctions',
  multipleAuctionTitle: 'Auctions',
  title: 'Auction',
  shopModeTitles: {
    auction: 'Auction',
    marketplace: 'Marketplace',
  },
  filter: {
    filterKeys: {
      applyFilter: 'Apply Filter',
      clearFilters: 'Clear Filters',
      gridText: 'Grid',
      listText: 'List',
      maxCurrency: '$ Max',
      maxNumber: 'Max',
      minCurrency: '$ Min',
      minNumber: 'Min',
      selectFilter: 'Filter',
      soldItems: 'Sold Items',
      title: 'Filter',
      filterAndSort: 'Filter and Sort',
      searchWithFilter: 'Show Results',
    },
  },
  soldItems: {
    soldItemKeys: {
      results: 'Results',
      viewLiveItems: 'View Live Items',
      viewPastAuctions: 'View Past Auctions',
      viewAllPastAuctions: 'View All Past Auctions',
    },
  },
  sort: {
    sortKeys: {
      default: 'Sort by',
      endingSoonest: 'Ending Soonest',
      highestLotNumber: 'Highest Lot #',
      highestPrice: 'Highest Price',
      leastBids: 'Least Bids',
      lowestLotNumber: 'Lowest Lot #',
      lowestPrice: 'Lowest Price',
      mostBids: 'Most Bids',
      newestListed: 'Newest Listed',
      recentBids: 'Recent Bids',
      recommended: 'Recommended',
      underOneThousands: 'Under $1,000',
    },
  },
  tile: {
    auctionStarts: 'Auction Starts:',
    extendedBiddingLive: 'Extended Bidding Live',
    extendedBiddingStarts: 'Extended Bidding Starts:',
    started: 'Started',
    starts: 'Starts',
    viewAll: 'View All Live Items',
    viewAllVariation: 'View All Items',
  },
};
