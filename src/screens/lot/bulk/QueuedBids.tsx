/*
 * Lists the queued bids in two sections, first those that can no longer be placed, then those that
 * still can. The split is made before the props arrive; here it is just drawn. Removal goes
 * through the one callback from the props, used by the cards one at a time and by the clear button
 * for all invalid bids.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { BulkBidOperations } from '../../../store/connectors/withBulkBid';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { BidSection, NoticeCard } from './BidSection';
import { BulkBidCard } from './BulkBidCard';
import type { QueuedLot } from './queuedLots';

interface QueuedBidsProps extends Pick<BulkBidOperations, 'removeBidFromQueue'> {
  pending: QueuedLot[];
  /** Lots that meanwhile cost more than was to be bid. */
  invalid: QueuedLot[];
}

const texts = translationKeys.bulkBid;

/** The bids that wait to be placed. */
export function QueuedBids({ pending, invalid, removeBidFromQueue }: QueuedBidsProps) {
  // There is no bulk removal: the callback runs once per invalid bid, with the lot id and amount
  // of that bid. Pending bids are not touched.
  const clearInvalid = () => {
    for (const { lot, bidAmount } of invalid) removeBidFromQueue({ lotId: lot.lot_id, bidAmount });
  };
  // Both sections pass the removal callback on, so pending and invalid bids alike can be taken out
  // from their card.
  const cards = (lots: QueuedLot[]) =>
    lots.map(({ lot, bidAmount }) => (
      <BulkBidCard key={lot.lot_id} {...{ lot, bidAmount, removeBidFromQueue }} />
    ));
  // Used as it is for a count of 1 and with an appended "s" otherwise, so the translation has to
  // be a singular.
  const pendingBid = appI18n.string(texts.pendingBid);
  return (
    <>
      <BidSection
        count={invalid.length}
        name={appI18n.string(invalid.length === 1 ? texts.invalidBid : texts.invalidBids)}
        tone="bad"
      >
        <NoticeCard
          title={appI18n.string(texts.lowQueuedBids)}
          text={appI18n.string(texts.lowQueuedBidsExplanation)}
        >
          <OrvButton
            title={appI18n.string(texts.clearInvalidBids)}
            pallet="white"
            onPress={clearInvalid}
            styles={styles.clear}
          />
        </NoticeCard>
        {cards(invalid)}
      </BidSection>
      <BidSection
        count={pending.length}
        name={pending.length === 1 ? pendingBid : `${pendingBid}s`}
        tone="pending"
      >
        {cards(pending)}
      </BidSection>
    </>
  );
}

const styles = StyleSheet.create({ clear: { marginTop: 8, marginBottom: 0, borderRadius: 8 } });
