import { account } from './account/account';
import { auction, auctions } from './auctions/auctions';
import { bulkBid } from './auctions/bulkBid';
import { search } from './auctions/search';
import { checkout } from './buying/checkout';
import { counteroffer } from './buying/counteroffer';
import { fixedPrice } from './buying/fixedPrice';
import { purchases } from './buying/purchases';
import { buttons } from './general/buttons';
import { accessibility, actionItems, ascii, footer } from './general/labels';
import { fallback, itemSubmission, messages, updateApp } from './general/notices';
import { singleLot } from './lot/singleLot';
import { seoBanner } from './seo/banners';
import { pageDescriptions } from './seo/pageDescriptions';
import { pageTitles } from './seo/pageTitles';

/** The app's English texts. Names in double braces are placeholders. */
export const en = {
  Account: account,
  Purchases: purchases,
  ActionItems: actionItems,
  Auction: auction,
  Auctions: auctions,
  Footer: footer,
  SEOBanner: seoBanner,
  SEOMetaData: { pageTitles, pageDescriptions },
  accessibility,
  ascii,
  bulkBid,
  buttons,
  checkout,
  counteroffer,
  fixedPrice,
  itemSubmission,
  messages,
  search,
  singleLot,
  updateApp,
  fallback,
};
