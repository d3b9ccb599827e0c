/*
 * Draws the COUNTEROFFER badge by handing WordBadge a fixed word, width and set of colours.
 */
import { color } from '../../../ui/theme/tokens';
import { WordBadge } from '../../../ui/WordBadge';

const blue = [color.primary700, color.primary500] as const;

export function CounterOfferBadge() {
  return <WordBadge word="COUNTEROFFER" width={86} background={color.primary100} colors={blue} />;
}
