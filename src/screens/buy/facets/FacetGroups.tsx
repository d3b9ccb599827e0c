import { useDeferredValue } from 'react';
import { staticFacetsData } from '../../../config/facets';
import type { FacetChange, FacetConfig, SelectedFacets } from '../../../types/search';
import { Facets } from './Facets';

export interface FacetGroupsProps {
  facets: readonly FacetConfig[];
  selectedFacets?: SelectedFacets;
  /** Keep it stable, as `onStaticClick`: there can be a thousand values. */
  onClick: (changes: FacetChange[]) => void;
  /** A change among the filters that the app adds to the service's. */
  onStaticClick: (changes: FacetChange[]) => void;
  areStaticFacetsHidden?: boolean;
}

/** As many groups as a phone shows before anybody scrolls. */
const FIRST_GROUPS = 4;

/** All filters of a listing. Those out of sight come after everything that is in sight. */
export function FacetGroups(props: FacetGroupsProps) {
  const { facets, selectedFacets, onClick, onStaticClick } = props;
  const shown = useDeferredValue(facets, facets.slice(0, FIRST_GROUPS));
  return (
    <>
      {shown.map(({ buckets, type, ...group }) => (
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
    </>
  );
}
