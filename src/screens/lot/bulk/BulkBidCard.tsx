/*
 * Draws one lot in list form with the amount of the user's bid in a row beneath it. The lot is
 * translated into card props by a shared helper, and the props for bulk bids are laid over them.
 * The same card serves bids that can be taken out of the queue and bids that can't, depending on
 * whether a remove handler is passed. It is memoized, which helps as long as the caller keeps the
 * lot and the handler identical between renders.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { getLotCardProps } from '../card/getLotCardProps';
import { LotItemCard, type LotItemCardProps } from '../card/LotItemCard';
import { useWatchList } from '../watch/useWatchList';

interface BulkBidCardProps extends Pick<LotItemCardProps, 'isErrorShown' | 'removeBidFromQueue'> {
  lot: Lot;
  bidAmount: number;
}

/** A lot with the user's bid on it. */
export const BulkBidCard = memo(function BulkBidCard(props: BulkBidCardProps) {
  const { lot, bidAmount, removeBidFromQueue, isErrorShown } = props;
  const { addToWatchList } = useWatchList();
  // Adds the whole lot to what the card reports, which is just an id and a flag. The callback
  // stays the same until the lot changes, so it doesn't by itself make the card draw again.
  const watch = useCallback(
    (lotId: string, add: boolean) => addToWatchList(lotId, add, lot),
    [addToWatchList, lot],
  );
  // The props from `getLotCardProps` are spread first so that those after them win. Without
  // `removeBidFromQueue` the inner card gets no bid amount, but the row below shows it either way.
  return (
    <View style={styles.card}>
      <LotItemCard
        {...getLotCardProps(lot)}
        {...{ removeBidFromQueue, isErrorShown }}
        listView
        isBulkBid
        bulkBidAmount={removeBidFromQueue && bidAmount}
        addToWatchList={watch}
        containerStyles={styles.lot}
      />
      <View style={styles.bid}>
        <OrvText style={CommonTextStyles.body2Text}>
          {appI18n.string(translationKeys.singleLot.bid.bidKeys.yourBid)}
        </OrvText>
        <OrvText style={CommonTextStyles.body1StrongText}>
          {convertNumberToCurrency(bidAmount)}
        </OrvText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: 12, borderWidth: 1, borderColor: color.lightStroke2 },
  lot: { height: 164, paddingHorizontal: 12 },
  bid: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: color.lightStroke2,
  },
});
