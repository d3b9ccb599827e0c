/*
 * Joins the wording for one lot, its prices, states and times, with the bidding and lot
 * information texts, so that all of them are reached through a single branch of the table.
 */
import { bidKeys } from './bidding';
import { bidlotInfoKeys } from './lotInfo';

/**
 * lotNumber brings its own "#", so callers pass the bare number: 12 reads "Lot #12", and an
 * undefined number leaves "Lot #". The doubled levels, as in bid.bidKeys, are part of the keys and
 * can't be flattened without changing callers.
 */
export const singleLot = {
  allowOffers: 'Allows Offers',
  bidPass: 'Pass',
  bidPlaceholder: 'Amount in $',
  buyPremium: 'Buyer’s Premium',
  currentBid: 'Current Bid',
  ended: 'Ended',
  ends: 'Ends',
  expandImg: 'Expand image',
  finalPrice: 'Final Price',
  fixedPrice: 'Fixed Price',
  here: 'here',
  lotNumber: 'Lot #{{lotNumber}}',
  maxBid: 'Max Bid',
  noBuyPremium: 'No Buyer’s Premium',
  noLotTextHeading: 'Lot Not Found',
  noLotTextAuction: 'View the current auction items here.',
  noLotTextMarketplace: 'View the current marketplace items here.',
  orBestOffer: 'or Best Offer',
  remaining: 'Time left',
  signIn: 'Sign In',
  signUp: 'Sign Up',
  similar: 'Similar',
  sold: 'Sold',
  startingBid: 'Starting Bid',
  starts: 'Starts',
  timeProcessing: 'Processing',
  winningBid: 'Winning Bid',
  withBuyPremium: 'w/ Buyer’s Premium',
  bid: {
    bidKeys: bidKeys,
  },
  bidlotInfo: {
    bidlotInfoKeys: bidlotInfoKeys,
  },
  priceEstimate: {
    priceTitle: 'Price Estimate',
  },
};
