/*
 * Passes the text of an auction search between its owner and the shared search bar.
 */
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { SearchBarV2 } from '../../../search/SearchBarV2';

interface AuctionSearchBarProps {
  searchText: string;
  /**
   * Gets the text while it is typed and on a press, and an empty string on a reset, so it has to
   * take '' as no search.
   */
  search: (text: string) => void;
}

const { searchBarPlaceholder } = translationKeys.Auctions.calendar.auctionCalendarPage;

/** Narrows the auctions down by their titles with every letter. */
export function AuctionSearchBar({ searchText, search }: AuctionSearchBarProps) {
  return (
    <SearchBarV2
      placeholder={appI18n.string(searchBarPlaceholder)}
      defaultValue={searchText}
      autoCompleteSearch={search}
      onClick={search}
      resetSearch={() => search('')}
    />
  );
}
