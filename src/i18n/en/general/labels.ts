/**
 * Holds short labels that belong to no single page: actions, accessibility texts, a bullet and the
 * footer. `en` takes in `accessibility`, `ascii` and `footer`, the last one as `Footer`, but not
 * `actionItems`.
 */
export const actionItems = {
  close: 'Close',
  completeForm: 'Complete Form',
  completeOrder: 'Complete Order',
  confirmOrder: 'Confirm Order',
  contactUs: 'Contact Us',
  edit: 'Edit',
  previewAuction: 'Preview Auction',
  signInNow: 'Sign in now',
  submitForm: 'Submit Form',
  viewAuction: 'View Auction',
  viewResults: 'View Results',
};

export const accessibility = {
  closeToaster: 'Close',
  hours: 'Hours',
  minutes: 'Minutes',
  days: 'Days',
  seconds: 'Seconds',
  lotSearch: 'Search Lots',
  fixedPriceSearch: 'Search Marketplace',
  privateSalesSearch: 'Search Private Sales',
  homePageLogo: 'Home Page',
  login: 'Login',
  accountMenu: 'Account menu',
  sell: 'Sell',
  placeBid: 'Place bid for amount',
  share: 'Share',
  openBulkBidModal: 'Open modal to add bid to queue',
  removeBulkBid: 'Remove bid from bid queue',
  shareVelmorApp:
    'Velmor - Shop Collectibles | Buy and sell collectibles on your phone with the Velmor app.',
};

/**
 * Despite the name, the bullet lies outside ASCII, so the file has to stay in a Unicode encoding.
 */
export const ascii = {
  bullet: '⬤',
};

export const footer = {
  company: 'Company',
  copyright: ` ${new Date().getFullYear()} Velmor. All rights reserved.`,
  feature: 'Features',
  followUs: 'Follow Us',
  legal: 'Legal',
  sellWithUs: 'Want to Sell on Velmor?',
};
