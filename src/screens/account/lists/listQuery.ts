import { userAccountFilters } from '../../../config/account/filters';
import type { FilterOption } from '../../../config/options';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { UserLotQuery } from '../../../types/bid';
import type { ListingKind } from './listingKind';

const { userLots } = translationKeys.Account.summary;
const selling = appI18n.string(userLots.sellerList);
const preview = appI18n.string(userLots.previewList);
const [, sold] = userAccountFilters.fixedPrice.all;

interface ListChoice {
  /** The title of the list. */
  title: string;
  isSelling: boolean;
  selectedLotTab: ListingKind;
  filter?: FilterOption;
  /** Nothing until the user has chosen one. */
  sort?: string;
}

/** What is asked of the services for a list. */
export function getListQuery(choice: ListChoice): UserLotQuery & { sortType: string } {
  const { title, isSelling, selectedLotTab, filter, sort } = choice;
  const isMarketplace = title === selling && selectedLotTab === 'Fixed_Price';
  return {
    responseType: 'Data',
    // Listings are paid when they are sold.
    queryType: filter && filter.title === sold?.title ? 'Paid' : filter?.value,
    sortType: isMarketplace
      ? 'Market_Place_Listing'
      : (sort ?? (title === preview ? 'Starting_Soonest' : '')),
    auctionType: isSelling ? selectedLotTab : 'auction',
  };
}
