import type { FacetChange } from '../../../types/search';
import { SingleBadge, type SingleBadgeProps } from './SingleBadge';

interface SingleFacetBadgeProps extends Omit<SingleBadgeProps, 'onClick'> {
  /** The changes that take away what the pill stands for. */
  onClickData: readonly FacetChange[];
  onClick?: (changes: FacetChange[]) => void;
}

/** A pill that names a selected value and removes it. */
export function SingleFacetBadge({ onClickData, onClick, ...badge }: SingleFacetBadgeProps) {
  const remove = () => onClick?.(onClickData.map((change) => ({ ...change, insert: false })));
  return <SingleBadge {...badge} onClick={remove} />;
}
