/** What the calendar's facets are called, they are compared by. */
export const auctionPages = {
  auctionDetails: {
    auctionInfo: 'Auction Info',
  },
  calendar: {
    auctionCalendarPage: {
      auctionEnds: 'Ended',
      auctionStart: 'Started',
      auctionStarts: 'Auction Starts',
      calendarHeading: 'Auction Calendar',
      extendedBiddingStarts: 'Extended Bidding Starts',
      noDataHeading: 'No Results Found',
      noDataSubHeading: 'Try resetting filters, search and sort to explore auctions.',
      searchBarPlaceholder: 'Search Auctions',
      filterFacets: {
        activeFilter: 'Active',
        completeFilter: 'Completed',
        fromDate: 'from',
        toDate: 'to',
      },
    },
  },
  details: {
    auctionDetails: {
      aboutAuction: 'About Auction',
      auctionStarts: 'Auction Starts:',
      endedStatus: 'Ended',
      endsStatus: 'Ends',
      extendedBiddingFAQ: 'Extended Bidding FAQ',
      extendedBiddingInfo:
        'Bidders who bid on a specific lot before {{endTime}} have {{duration}} additional minutes to bid on that lot. Each time a bidder enters a new bid on the lot, the clock resets to {{duration}} minutes.',
      extendedBiddingWeeklyInfo:
        'At the close of the auction, all lots will remain open for extended bidding for {{duration}} additional minutes. Then on a lot by lot basis, any lot for which an additional bid is placed will extend the auction timer for that specific lot by {{duration}} minutes until the timer expires with no new bids.',
      extendedBiddingNotes:
        'NOTE: This only occurs if a higher bid is placed by another bidder. After {{duration}} minutes of no new bids, the lot closes and a winner is declared.',
      extendedBiddingStarts: 'Extended Bidding Starts:',
      title: 'Auction Details',
    },
  },
  emptyState: {
    emptyLots: 'No Results',
    emptyLotSubheading: 'Try clearing filters, updating search, or refreshing the page.',
  },
  results: {
    auctionResults: {
      resultsHeading: 'Past Auctions',
      resultsSubHeading: 'Browse the results of past auctions',
      previousAuctionResults: 'Previous Auction Results',
      priorAuctionHelperText: 'For older auctions, see',
    },
  },
};
