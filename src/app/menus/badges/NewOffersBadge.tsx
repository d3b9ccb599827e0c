/*
 * Draws the NEW OFFERS badge by giving WordBadge a fixed word, width and colours.
 */
import { color } from '../../../ui/theme/tokens';
import { WordBadge } from '../../../ui/WordBadge';

const blue = [color.primary700, color.primary500] as const;

export function NewOffersBadge() {
  return <WordBadge word="NEW OFFERS" width={72} background={color.primary100} colors={blue} />;
}
