import { account } from './account/account';
import { auction, auctions } from './auctions/auctions';
import { search } from './auctions/search';
import { errorFields } from './buying/errorFields';
import { buttons } from './general/buttons';
import { accessibility, ascii, footer } from './general/labels';
import { fallback, itemSubmission, messages, updateApp } from './general/notices';
import { singleLot } from './lot/singleLot';
import { pageTitles } from './seo/pageTitles';

/** The English texts of the first download. Names in double braces are placeholders. */
export const en = {
  Account: account,
  Auction: auction,
  Auctions: auctions,
  Footer: footer,
  SEOMetaData: { pageTitles },
  accessibility,
  ascii,
  buttons,
  checkout: { errorFields },
  counteroffer: { openingOffer: 'Opening Offer' },
  itemSubmission,
  messages,
  search,
  singleLot,
  updateApp,
  fallback,
};
