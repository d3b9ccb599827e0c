import { color } from '../../../ui/theme/tokens';
import { WordBadge } from '../../../ui/WordBadge';

const blue = [color.primary700, color.blueNotification] as const;

/** The auction's time is up, but some of its lots are still open. */
export function ExtendedBiddingBadge() {
  return <WordBadge word="EXTENDED" width={60} background={color.primary25} colors={blue} />;
}
