/*
 * Shows the filters and the sort in a modal, with a button that applies them. Filters passes each
 * change on at once through the callbacks, but typed ranges wait in a shared map until that button
 * is pressed. The search then applies the ranges, and only if none refuses does it call
 * onClickSearch and close the modal.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetBadge, FacetChange, FacetConfig, SelectedFacets } from '../../../types/search';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { showToast } from '../../../ui/orv/toasts/showToast';
import type { SearchText } from '../badges/SelectionPills';
import { FacetGroups } from '../facets/FacetGroups';
import { TypedRanges } from '../facets/TypedRanges';
import { SelectedValues } from './SelectedValues';

export interface LotGridMobileFacetsProps extends SearchText {
  isVisible: boolean;
  closeModal: () => void;
  facets: readonly FacetConfig[];
  selectedFacets?: SelectedFacets;
  /** The sort to mark: one is in force also where none is selected. */
  sort: string;
  chips: readonly FacetBadge[];
  /**
   * Takes the changes of the groups' onClick; those of the chips and of onStaticClick go to
   * addStaticFacetToState instead.
   */
  addFacetToState: (changes: FacetChange[]) => void;
  addStaticFacetToState: (changes: FacetChange[]) => void;
  /** "Clear Filters" */
  removeAllFacetsFromState: () => void;
  onClickSearch: () => void;
}

/** On its way out the modal stays as it is: the new list comes first. */
const Filters = memo(
  function Filters(props: LotGridMobileFacetsProps) {
    // The comparison below treats new props as equal while isVisible is false, so these are the
    // last ones from when the modal was open.
    const { selectedFacets, addStaticFacetToState } = props;
    const clear = () => {
      props.removeAllFacetsFromState();
      // Without filters there is a new list to see.
      props.closeModal();
    };
    // The sort is passed as one more selected facet, after the spread so that it wins. A selection
    // { a: ['x'] } with sort 'y' becomes { a: ['x'], sort: ['y'] }.
    return (
      <View style={styles.body}>
        <SelectedValues
          searchText={props.searchText}
          removeSearchText={props.removeSearchText}
          chips={props.chips}
          onChange={addStaticFacetToState}
          onClear={clear}
        />
        <FacetGroups
          facets={props.facets}
          selectedFacets={{ ...selectedFacets, sort: [props.sort] }}
          onClick={props.addFacetToState}
          onStaticClick={addStaticFacetToState}
        />
      </View>
    );
  },
  (_, { isVisible }) => !isVisible,
);

/** All filters of a listing and its sort, in a modal. */
export function LotGridMobileFacets(props: LotGridMobileFacetsProps) {
  const { isVisible, closeModal } = props;
  const { filterAndSort, searchWithFilter } = translationKeys.Auctions.filter.filterKeys;
  // Made once and never replaced, so the ranges and the search share the same map. Each entry is a
  // function that applies its range and returns the reason for a refusal, or an empty text.
  const [typedRanges] = useState(() => new Map<string, () => string>());

  const search = () => {
    // All ranges are applied before the first refusal is looked for. If the second of three
    // refuses, the third has still been applied, but the modal stays open and nothing is searched.
    const refusal = [...typedRanges.values()].map((apply) => apply()).find(Boolean);
    // The range may be out of sight.
    if (refusal) return showToast({ type: 'error', text1: refusal });
    props.onClickSearch();
    closeModal();
  };
  return (
    <OrvAppModal
      isVisible={isVisible}
      title={appI18n.string(filterAndSort)}
      onClose={closeModal}
      primaryButtonTitle={appI18n.string(searchWithFilter)}
      onPrimaryButtonPress={search}
      primaryButtonTestId={OrvDataTextId.buyPage.facets.showResults}
    >
      <TypedRanges value={typedRanges}>
        <Filters {...props} />
      </TypedRanges>
    </OrvAppModal>
  );
}

/**
 * The padding belongs to the content, inside the modal's own frame.
 */
const styles = StyleSheet.create({ body: { padding: 16 } });
