/*
 * Draws one filter group and picks the control for its values: a range, a radio choice or a list
 * of ticks. `Facets` first decides whether the group appears at all, then wraps the values in an
 * accordion, with an optional link and divider below. Whatever the control, a choice reaches
 * `onClick` as a list of changes that carry a facet key. The selection comes back through
 * `search`, so nothing is remembered here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FacetBucket, FacetChange, FacetConfig, SearchRange } from '../../../types/search';
import { OrvAccordion } from '../../../ui/orv/controls/OrvAccordion';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize } from '../../../ui/theme/tokens';
import { NumberRangePicker } from './NumberRangePicker';
import { RadioButtonFacets } from './RadioButtonFacets';
import { SingleFacet } from './SingleFacet';

export interface FacetsProps {
  /** The facet's key, which is also its heading. */
  title: string;
  facets: readonly FacetBucket[];
  /** Without one, values to tick. */
  viewType?: FacetConfig['type'];
  /** Keep it stable, so that only values that changed are drawn again. */
  onClick: (changes: FacetChange[]) => void;
  /** The selected values. */
  search?: readonly string[];
  rangeData?: SearchRange;
  rangeType?: FacetConfig['rangeType'];
  shouldHideHeader?: boolean;
  shouldShowDivider?: boolean;
  displayLimit?: number;
  footerLink?: string;
  footerText?: string;
}

/** Ranges need no values to choose from; all others are nothing without. */
function checkIfFacetShouldDisplay(
  buckets: readonly FacetBucket[],
  type: FacetsProps['viewType'],
): boolean {
  // A range has its bounds typed in, so an empty bucket list is normal for it.
  return type === 'range-picker' || buckets.length > 0;
}

function FacetValues(props: FacetsProps) {
  const { title, facets, viewType, onClick, search = [], rangeData, rangeType } = props;
  if (viewType === 'range-picker') {
    // A missing bound becomes an empty text, not the word 'undefined'. With `{ min: 50 }` the
    // boxes start as '50' and ''.
    return (
      <NumberRangePicker
        type={title}
        selected={onClick}
        rangeType={rangeType}
        minDefaultValue={String(rangeData?.min || '')}
        maxDefaultValue={String(rangeData?.max || '')}
      />
    );
  }
  if (viewType === 'radio') {
    // Without a selection the first bucket is marked, but no change is sent for it. Spaces become
    // underscores so that a selected 'Most Bids' equals the key 'Most_Bids'.
    const selected = String(search[0] ?? facets[0]?.key).replaceAll(' ', '_');
    return (
      <RadioButtonFacets type={title} buckets={facets} selectedValue={selected} onClick={onClick} />
    );
  }
  // Without a `displayLimit`, `slice(0, undefined)` keeps the whole list. Ticks compare complete
  // keys as text, so a selected 'Base' does not tick 'Baseball', and a numeric key still matches
  // its text.
  return facets
    .slice(0, props.displayLimit)
    .map((bucket) => (
      <SingleFacet
        key={bucket.key}
        title={bucket.title}
        value={bucket.key}
        count={bucket.doc_count}
        type={title}
        selected={onClick}
        active={search.includes(String(bucket.key))}
      />
    ));
}

/** One filter of a listing with all its values. */
export const Facets = memo(function Facets(props: FacetsProps) {
  const { title, footerLink, footerText } = props;
  // Leaves before the footer and divider are drawn, so an empty group leaves no stray line behind.
  if (!checkIfFacetShouldDisplay(props.facets, props.viewType)) return null;
  const values = <FacetValues {...props} />;
  return (
    <View>
      {props.shouldHideHeader ? (
        values
      ) : (
        <OrvAccordion
          state
          title={title.replace('_', ' ')}
          titleStyles={styles.header}
          containerStyle={styles.group}
        >
          {values}
        </OrvAccordion>
      )}
      {footerLink && footerText ? (
        <LinkButton to={footerLink} viewStyle={styles.footer}>
          <OrvText style={[CommonTextStyles.body2Text, CommonTextStyles.underlineText]}>
            {footerText}
          </OrvText>
        </LinkButton>
      ) : null}
      {props.shouldShowDivider ? <OrvDivider /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  group: { paddingLeft: 0 },
  header: {
    fontSize: fontSize.xNormal,
    color: color.lightForeground1,
    textTransform: 'capitalize',
  },
  footer: { width: '100%', paddingVertical: 12 },
});
