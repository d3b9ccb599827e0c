/*
 * Sorts the results of a joint placement into four sections: refused, unknown, outbid and winning.
 * The groups come ready-made in the result, while the lots supply what the cards show. One helper
 * joins the two by lot id for all sections, and the refused section splits further by reason, each
 * with its own notice.
 */
import { Fragment } from 'react';
import { unknownOutcome } from '../../../auth/session/useOutcome';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { BulkBidResult, PlacedBulkBid } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { BidSection, NoticeCard } from './BidSection';
import { BulkBidCard } from './BulkBidCard';

const texts = translationKeys.bulkBid;

/**
 * The order here is the order on screen. "as const" keeps the group names literal, so that
 * result[group] is typed as a list of bids.
 */
const refusals = [
  ['notAllowed', texts.notAllowedBids, texts.notAllowedBidsExplanation],
  ['lowBid', texts.lowPlacedBids, texts.lowPlacedBidsExplanation],
  ['bidError', texts.errorPlacedBids, texts.errorPlacedBidsExplanation],
] as const;

/** What became of the bids that were placed together. */
export function PlacedBids({ result, lots }: { result: BulkBidResult; lots: Lot[] }) {
  const { outbid, winning, notAllowed, lowBid, bidError, unknown } = result;
  // Three groups share one heading: 1 not allowed, 0 too low and 2 failed give 3 and the plural
  // name.
  const refused = notAllowed.length + lowBid.length + bidError.length;
  // Going through the lots gives the cards of a group the order of the lots, not that of the bids.
  // The section counts come from the result and don't depend on which lots are at hand.
  const cards = (bids: PlacedBulkBid[], isErrorShown = false) =>
    lots.map((lot) => {
      // A lot without a bid in this group yields undefined, which React draws as nothing.
      const bid = bids.find(({ lotId }) => lotId === lot.lot_id);
      return (
        bid && <BulkBidCard key={lot.lot_id} {...{ lot, isErrorShown }} bidAmount={bid.bidAmount} />
      );
    });
  return (
    <>
      <BidSection
        count={refused}
        name={appI18n.string(refused === 1 ? texts.invalidBid : texts.invalidBids)}
        tone="bad"
      >
        {refusals.map(
          ([group, title, text]) =>
            result[group].length > 0 && (
              <Fragment key={group}>
                <NoticeCard isError title={appI18n.string(title)} text={appI18n.string(text)} />
                {cards(result[group], true)}
              </Fragment>
            ),
        )}
      </BidSection>
      <BidSection count={unknown.length} name={appI18n.string(texts.pendingBid)} tone="pending">
        <NoticeCard title={unknownOutcome.title} />
        {cards(unknown)}
      </BidSection>
      <BidSection count={outbid.length} name={appI18n.string(texts.outbid)} tone="bad">
        {cards(outbid)}
      </BidSection>
      <BidSection
        count={winning.length}
        name={appI18n.string(winning.length === 1 ? texts.winningBid : texts.winningBids)}
        tone="good"
      >
        {cards(winning)}
      </BidSection>
    </>
  );
}
