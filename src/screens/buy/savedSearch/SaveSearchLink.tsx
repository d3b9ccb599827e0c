/*
 * Shows a link that opens the dialog for saving a search, from the filters of a panel or, without
 * them, from the page itself. The given filters lose their auctions, are encoded as route values
 * and become a listing address, which the dialog receives as mobileFacets. Once a record exists,
 * the link is a disabled label with a check mark.
 */
import { GlobalFacetsEnum } from '../../../config/facets';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { BuyRouteParams } from '../../../types/routes';
import type { SavedSearch } from '../../../types/savedSearch';
import type { SelectedFacets } from '../../../types/search';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { useParams } from '../../../ui/useParams';
import { getAuctionKind } from '../../../utils/search/listing/routeKind';
import { checkStateToEncode } from '../../../utils/search/listing/routeValues';
import { getListingAddress } from '../../../utils/search/savedSearches';
import { useSaveSearchDialog } from './useSaveSearchDialog';

export interface SaveSearchLinkProps {
  /** Filters to save in place of the page's own address. */
  selectedFacets?: SelectedFacets;
  /**
   * Undefined stands for a search that is not saved; any record disables the link.
   */
  previouslySavedData?: SavedSearch;
  setPreviouslySavedData: (saved?: SavedSearch) => void;
}

/** The selection as a route holds it. Auctions end, so that they are no search to keep. */
function flattenObjectWithoutAuctions(selection: SelectedFacets): BuyRouteParams {
  // The rest pattern makes a new object, so the caller's selection keeps its auctions.
  const { [GlobalFacetsEnum.auctions]: _, ...others } = selection;
  return checkStateToEncode(others);
}

/** Saves what a listing shows as a search. */
export function SaveSearchLink({ selectedFacets, ...saved }: SaveSearchLinkProps) {
  const params = useParams('buy');
  const { search, Local_Search } = params;
  const kind = getAuctionKind(params) || undefined;
  const facets = selectedFacets && flattenObjectWithoutAuctions(selectedFacets);
  // The filters come last, so one with the same key as an earlier entry wins.
  const mobileFacets =
    facets && getListingAddress({ search, Local_Search, auction_type: kind, ...facets });
  const { open, dialog } = useSaveSearchDialog({ ...saved, mobileFacets });
  const isSaved = saved.previouslySavedData !== undefined;
  const { searchSaved, saveSearch } = translationKeys.search;
  // With no filters left there is nothing to save. The return stands below the hooks, as they must
  // run in the same order on each render.
  if (facets && Object.keys(facets).length === 0) return null;
  return (
    <>
      <OrvTouchableOpacity onPress={open} disabled={isSaved}>
        <OrvText style={[CommonTextStyles.body2Text, CommonTextStyles.underlineText]}>
          {isSaved ? `✓${appI18n.string(searchSaved)}` : appI18n.string(saveSearch)}
        </OrvText>
      </OrvTouchableOpacity>
      {dialog}
    </>
  );
}
