import { ExtendedBiddingBadge } from './ExtendedBiddingBadge';
import { LiveSVG } from './LiveSVG';
import { PreviewSVG } from './PreviewSVG';

const badges = new Map([
  ['Extended_Bidding', ExtendedBiddingBadge],
  ['Active', LiveSVG],
  ['Preview', PreviewSVG],
]);

/** What goes on in an entry's auction. One that is over has no badge. */
export function StatusBadge({ status }: { status?: string }) {
  const Badge = badges.get(status ?? '');
  return Badge ? <Badge /> : null;
}
