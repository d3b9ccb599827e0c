/*
 * Offers a facet's values as radio options, with keys turned into text, and reports the picked one
 * as a single insertion. No removal of the former value is sent, so the receiver must replace it.
 */
import type { FacetBucket, FacetChange } from '../../../types/search';
import { OrvRadioButton } from '../../../ui/orv/controls/OrvRadioButton';

interface RadioButtonFacetsProps {
  type: string;
  buckets: readonly FacetBucket[];
  selectedValue?: string;
  onClick: (changes: FacetChange[]) => void;
}

/** Values of which one is chosen. */
export function RadioButtonFacets(props: RadioButtonFacetsProps) {
  const { type, buckets, selectedValue, onClick } = props;
  return (
    <OrvRadioButton
      options={buckets.map(({ key, title = '' }) => ({ value: String(key), title }))}
      selectedValue={selectedValue}
      onClick={(facet) => onClick([{ type, facet, insert: true }])}
    />
  );
}
