import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { staticFacetsData } from '../../../config/facets';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetChange, FacetConfig, SelectedFacets } from '../../../types/search';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import type { AuctionName } from '../../../utils/search/facetChips';
import { Facets } from '../facets/Facets';
import { SelectedValues } from './SelectedValues';

export interface LotGridMobileFacetsProps {
  isVisible: boolean;
  closeModal: () => void;
  facets: readonly FacetConfig[];
  selectedFacets?: SelectedFacets;
  auctionId?: AuctionName[];
  addFacetToState: (changes: FacetChange[]) => void;
  addStaticFacetToState: (changes: FacetChange[]) => void;
  removeAllFacetsFromState: () => void;
  onClickSearch: () => void;
}

/** As many groups as a phone shows before anybody scrolls. */
const FIRST_GROUPS = 4;

function FilterGroups(props: LotGridMobileFacetsProps) {
  const { facets, selectedFacets, addStaticFacetToState } = props;
  // There can be a thousand values: those out of sight come after everything that is in sight.
  const shownFacets = useDeferredValue(facets, facets.slice(0, FIRST_GROUPS));
  return (
    <View style={styles.body}>
      <SelectedValues
        selectedFacets={selectedFacets}
        auctionId={props.auctionId}
        onChange={addStaticFacetToState}
        onClear={props.removeAllFacetsFromState}
      />
      {shownFacets.map(({ buckets, type, ...group }) => (
        <Facets
          key={group.title}
          {...group}
          facets={buckets}
          viewType={type}
          search={selectedFacets?.[group.title]}
          onClick={props.addFacetToState}
          shouldShowDivider
        />
      ))}
      {staticFacetsData.map(({ title, buckets }) => (
        <Facets
          key={title}
          title={title}
          facets={buckets}
          search={selectedFacets?.[title]}
          onClick={addStaticFacetToState}
        />
      ))}
    </View>
  );
}

/** All filters of a listing and its sort, in a modal. */
export function LotGridMobileFacets(props: LotGridMobileFacetsProps) {
  const { isVisible, closeModal } = props;
  const { filterAndSort, searchWithFilter } = translationKeys.Auctions.filter.filterKeys;
  const search = () => {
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
      <FilterGroups {...props} />
    </OrvAppModal>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 } });
