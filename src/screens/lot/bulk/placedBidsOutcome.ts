/*
 * Condenses the result of a joint placement into one title and one line of counts. It first
 * decides whether at least one bid went through, and the title and kind follow from that.
 */
import { type Outcome, unknownOutcome } from '../../../auth/session/useOutcome';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { BulkBidResult } from '../../../types/bid';

const texts = translationKeys.bulkBid;

/** For whoever has left the page: what became of bids that were placed together, in two lines. */
export function getPlacedBidsOutcome(result: BulkBidResult): Outcome {
  const { winning, outbid, lowBid, notAllowed, bidError, unknown } = result;
  const refused = lowBid.length + notAllowed.length + bidError.length;
  // An outbid bid counts as done too, because it was placed even though it doesn't lead.
  const isDone = winning.length + outbid.length > 0;
  // With nothing confirmed, one open answer is enough to call the whole unknown: 2 refused and 1
  // unknown must not read as a plain refusal.
  if (!isDone && unknown.length > 0) return unknownOutcome;
  const counts: [number, string][] = [
    [winning.length, winning.length === 1 ? texts.winningBid : texts.winningBids],
    [outbid.length, texts.outbid],
    [refused, refused === 1 ? texts.invalidBid : texts.invalidBids],
    [unknown.length, texts.pendingBid],
  ];
  // Counts of 0 are dropped: 2 winning, 0 outbid and 1 refused give two parts joined by a comma.
  // The kind is "info" when bids were placed but none is winning.
  return {
    isDone,
    title: appI18n.string(isDone ? texts.bidsPlaced : texts.notAllowedBids),
    reason: counts
      .filter(([count]) => count > 0)
      .map(([count, name]) => `${count} ${appI18n.string(name)}`)
      .join(', '),
    kind: isDone && winning.length === 0 ? 'info' : undefined,
  };
}
