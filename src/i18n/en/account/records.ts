/**
 * Names what an account lists: lots, orders, transactions, saved searches and seller states.
 * `account` takes in each table under its own name, and `en` holds that as `Account`, so the key
 * `Account.lotInfo.singleLot.status` gives 'Status'. Renaming a table or an entry changes its
 * dotted key, and `string` then answers the old key with the key itself instead of failing.
 */
export const lotInfo = {
  viewAll: 'View All',
  viewBidding: 'View Bidding',
  viewInvoice: 'View Invoice',
  viewOffer: 'View Offers',
  viewOrder: 'View Orders',
  viewSeller: "View Lots I'm Selling",
  viewWatching: 'View Watching',
  singleLot: {
    finalPrice: 'Final Price',
    secretBid: 'My Max Bid',
    status: 'Status',
  },
};

export const userOrder = {
  action: 'Action',
  datePaid: 'Payment Date',
  description: 'Description',
  dueDate: 'Due Date',
  id: 'Order #',
  shipmentTrackingTitle: 'Your order has shipped',
  paymentStatus: 'Payment Status',
  status: 'Status',
  totalDescribed: 'Total with shipping, tax and fees',
  totalPaid: 'Total',
  trackingNumber: 'Tracking Number',
  trackingUnavailable: 'Tracking is not available yet',
};

/**
 * The two names ending in `VPayouts` follow the rule that `balance` states, so each needs its
 * plain twin beside it.
 */
export const userTransaction = {
  amount: 'Amount',
  category: 'Category',
  categoryVPayouts: 'Type',
  date: 'Date',
  description: 'Description',
  endingBalance: 'Ending Balance',
  endingBalanceVPayouts: 'Ending',
  id: 'Transaction #',
};

/**
 * `resultsFor` ends in a space because the search follows it directly. The 30 in `nameTooLong` is
 * plain text, not a placeholder, so it has to change by hand together with the limit.
 */
export const savedSearch = {
  createASavedSearch: 'Create a Saved Search',
  createASavedSearchSubCopy: 'Save a search to get notified when new listings match your criteria',
  getNotified: 'Get notified every 24hrs with new results',
  nameTooLong: 'Error: name is too long (max 30 characters)',
  pleaseAddAName: 'Please add a name',
  resultsFor: 'Results for ',
  searchNow: 'Search Now',
  title: 'Saved Searches',
  viewAll: 'View all',
};

export const sellerStatus = {
  default: 'No Status',
  extended: 'Extended Bidding',
  live: 'Live',
  preview: 'Preview',
  sold: 'Sold',
  unsold: 'Not Sold',
};
