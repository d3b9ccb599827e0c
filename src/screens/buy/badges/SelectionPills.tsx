import type { FacetBadge, FacetChange } from '../../../types/search';
import { FacetBadgePills } from './FacetBadges';

export interface SearchText {
  /** The words of the search. */
  searchText?: string;
  removeSearchText?: () => void;
}

export interface SelectionPillsProps extends SearchText {
  chips: readonly FacetBadge[];
  onChange: (changes: FacetChange[]) => void;
}

/** A pill for the words of a search, and one for each selected value. */
export function SelectionPills(props: SelectionPillsProps) {
  const { searchText, removeSearchText, chips, onChange } = props;
  return (
    <>
      {searchText ? (
        <FacetBadgePills
          badgeData={[{ title: searchText, key: 'search', urlData: [] }]}
          onClick={removeSearchText}
        />
      ) : null}
      <FacetBadgePills badgeData={chips} onClick={onChange} />
    </>
  );
}
