/*
 * Turns selected values into dismissable pills. `FacetBadgePills` draws the pills alone, so that a
 * caller can put them into a row of its own, while `FacetBadges` adds the wrapping row. Each pill
 * carries the `urlData` of its badge; a press hands those changes to `onClick`, marked for removal
 * by `SingleFacetBadge`.
 */
import { View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import type { FacetBadge, FacetChange } from '../../../types/search';
import { formatTestId } from '../../../utils/testIds';
import { checkForEmptyString } from '../../../utils/validation';
import { SingleBadgeStyles as badges } from './SingleBadgeStyles';
import { SingleFacetBadge } from './SingleFacetBadge';

interface FacetBadgesProps {
  badgeData?: readonly FacetBadge[];
  onClick?: (changes: FacetChange[]) => void;
}

/** A pill for each chip that has something to say. */
export function FacetBadgePills({ badgeData = [], onClick }: FacetBadgesProps) {
  return badgeData
    .filter(({ title }) => !checkForEmptyString(title))
    .map(({ title, key, urlData }) => (
      <SingleFacetBadge
        key={`badge-${key}`}
        title={title}
        pallet="WITHICON"
        withIcon="Dismiss"
        styles={badges.facetBadge}
        textStyles={badges.facetBadgeText}
        onClickData={urlData}
        onClick={onClick}
        testID={formatTestId(`${OrvDataTextId.buyPage.facets.facetsBadge}-${title}`)}
      />
    ));
}

/** The selected values in a row of their own. */
export function FacetBadges(props: FacetBadgesProps) {
  // A missing list and an empty one both draw nothing, since the container's vertical margin of 10
  // would otherwise leave a gap.
  if (!props.badgeData?.length) return null;
  return (
    <View style={badges.mainContainer}>
      <View style={[badges.badgeContainer, badges.facetBadgesContainer]}>
        <FacetBadgePills {...props} />
      </View>
    </View>
  );
}
