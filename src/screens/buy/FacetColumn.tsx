import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { staticFacetsData } from '../../config/facets';
import type { FacetChange, FacetConfig, SelectedFacets } from '../../types/search';
import { Facets } from './facets/Facets';
import { facetColumnWidth } from './listingSizes';

interface FacetColumnProps {
  facets: readonly FacetConfig[];
  selectedFacets?: SelectedFacets;
  onClick: (changes: FacetChange[]) => void;
  onStaticClick: (changes: FacetChange[]) => void;
  areStaticFacetsHidden?: boolean;
  /** Stands above the filters. */
  children?: ReactNode;
}

/** The filters beside the lots of a wide window. */
export function FacetColumn(props: FacetColumnProps) {
  const { facets, selectedFacets, onClick, onStaticClick } = props;
  return (
    <ScrollView style={styles.column} contentContainerStyle={styles.content}>
      {props.children}
      {facets.map(({ buckets, type, ...group }) => (
        <Facets
          key={group.title}
          {...group}
          facets={buckets}
          viewType={type}
          search={selectedFacets?.[group.title]}
          onClick={onClick}
          shouldShowDivider
        />
      ))}
      {!props.areStaticFacetsHidden &&
        staticFacetsData.map(({ title, buckets }) => (
          <Facets
            key={title}
            title={title}
            facets={buckets}
            search={selectedFacets?.[title]}
            onClick={onStaticClick}
          />
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 0, width: facetColumnWidth },
  content: { padding: 16 },
});
