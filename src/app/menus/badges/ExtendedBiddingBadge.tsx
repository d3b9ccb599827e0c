import { color } from '../../../ui/theme/tokens';
import { WordBadge } from './WordBadge';

const red = [color.error700, color.lightError2] as const;

/** The auction's time is up, but some of its lots are still open. */
export function ExtendedBiddingBadge() {
  return <WordBadge word="EXTENDED" width={60} background={color.lightError3} colors={red} />;
}
