/** Kinds of auction, as the services name them. */
export const AuctionTypeEnum = {
  fixedPrice: 'Fixed_Price',
  weekly: 'Weekly',
  elite: 'Elite',
} as const;

/** Account pages: the `pageName` of the "account" route. */
export const AccountScreensEnums = {
  active: 'active',
  awaitingPayment: 'awaiting-payment',
  auction: 'auction',
  balance: 'balance',
  payouts: 'payouts',
  bidding: 'bidding',
  counteroffers: 'counteroffers',
  fixedPrice: 'fixedPrice',
  invoices: 'invoice',
  logout: 'logout',
  myvault: 'myvault',
  offers: 'offers',
  offerid: '',
  orders: 'orders',
  paymentReceived: 'payment-received',
  preview: 'preview',
  purchases: 'purchases',
  savedSearch: 'saved-search',
  seller: 'seller',
  sellerAuctions: 'sellerAuctions',
  sellerFixedPrice: 'sellerFixedPrice',
  settings: 'settings',
  signIn: 'login',
  summary: 'summary',
  watchlist: 'watchlist',
  unsold: 'unsold',
} as const;

/** The side of an account list: the `tabName` of the "account" route. */
export const AccountTabEnums = {
  auction: 'auction',
  fixedPrice: 'fixed-price',
} as const;

/** Of these, the phone's navigator holds account, auctionDetails, buy, confirmation,
 * fixedPriceItem, home and item. */
export const RootScreens = {
  about: 'about',
  account: 'account',
  auctionCalendar: 'auctionCalendar',
  auctionDetails: 'auctionDetails',
  auctionResults: 'auctionResults',
  bidLimitRequest: 'bidLimitRequest',
  bulkBid: 'bulkBid',
  buy: 'buy',
  contact: 'contact',
  creditRequest: 'creditRequest',
  faq: 'faq',
  fixedPrice: 'fixedPrice',
  fixedPriceItem: 'fixedPriceItem',
  grading: 'grading',
  home: 'home',
  item: 'item',
  loginRedirect: 'loginRedirect',
  meetOurExperts: 'meetOurExperts',
  appRedirect: 'appRedirect',
  privacy: 'privacy',
  sell: 'sell',
  confirmation: 'confirmation',
} as const;

/** Ways back from the hosted sign-in pages: the `loginType` of the sign-in return path. */
export const OrvLoginTypeParams = {
  logout: 'logout',
  signInPexa: 'signin-pexa',
} as const;

/** The page parameter of the Buy route. */
export const buyPageEmun = { page: 'page' } as const;
