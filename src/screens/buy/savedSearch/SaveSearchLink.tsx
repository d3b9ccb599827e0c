import { GlobalFacetsEnum } from '../../../config/facets';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SavedSearch } from '../../../types/savedSearch';
import type { SelectedFacets } from '../../../types/search';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { checkStateToEncode } from '../../../utils/search/listing/routeValues';
import { useSaveSearchDialog } from './useSaveSearchDialog';

export interface SaveSearchLinkProps {
  /** Filters to save in place of the page's own address. */
  selectedFacets?: SelectedFacets;
  previouslySavedData?: SavedSearch;
  setPreviouslySavedData: (saved?: SavedSearch) => void;
}

/** The selection as the query of an address. Auctions end, so that they are no search to keep. */
function flattenObjectWithoutAuctions(selection: SelectedFacets): string {
  const { [GlobalFacetsEnum.auctions]: _, ...others } = selection;
  return Object.entries(checkStateToEncode(others))
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');
}

/** Saves what a listing shows as a search. */
export function SaveSearchLink({ selectedFacets, ...saved }: SaveSearchLinkProps) {
  const mobileFacets = selectedFacets && flattenObjectWithoutAuctions(selectedFacets);
  const { open, dialog } = useSaveSearchDialog({ ...saved, mobileFacets });
  const isSaved = saved.previouslySavedData !== undefined;
  const { searchSaved, saveSearch } = translationKeys.search;
  if (mobileFacets === '') return null;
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
