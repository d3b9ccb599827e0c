/*
 * Shows a list of bids in a modal without a footer, one card per bid under a row of two captions.
 * The entries come from the caller in any order; each render sorts a copy by time, and the amount
 * and the local day and time are formatted only as a card is drawn. Nothing is loaded or kept
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { BidHistoryEntry } from '../../../types/bid';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { formatKnownAmount } from '../../../utils/money/currency';
import { getLocalDayAndTime, parseTimestamp } from '../../../utils/time';

interface BidHistoryModalProps {
  isVisible?: boolean;
  history: BidHistoryEntry[];
  onClose: () => void;
}

const { title, amount, date } = translationKeys.singleLot.bid.bidKeys.history;

/** All bids on a lot, newest first. */
export function BidHistoryModal({ isVisible, history, onClose }: BidHistoryModalProps) {
  // The copy matters because `sort` works in place and would otherwise reorder the caller's array.
  // The later time minus the earlier one puts the newest on top, and bids with equal times keep
  // the order they came in.
  const newestFirst = [...history].sort(
    (one, other) => parseTimestamp(other.timestamp) - parseTimestamp(one.timestamp),
  );
  // An empty history still opens the modal, with the two captions and no cards. The place in the
  // list is part of each key, so two bids of the same amount at the same time don't clash.
  return (
    <OrvAppModal
      isVisible={isVisible}
      title={appI18n.string(title)}
      onClose={onClose}
      isFooterHidden
    >
      <View style={styles.list}>
        <View style={styles.row}>
          <OrvText style={styles.caption}>{appI18n.string(amount).toUpperCase()}</OrvText>
          <OrvText style={styles.caption}>{appI18n.string(date).toUpperCase()}</OrvText>
        </View>
        {newestFirst.map(({ current_bid, timestamp }, place) => (
          <View key={`${current_bid}-${timestamp}-${place}`} style={[styles.row, styles.card]}>
            <OrvText style={styles.amount}>{formatKnownAmount(current_bid)}</OrvText>
            <OrvText style={styles.date}>{getLocalDayAndTime(timestamp)}</OrvText>
          </View>
        ))}
      </View>
    </OrvAppModal>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 16,
    paddingHorizontal: 16,
  },
  card: { paddingVertical: 12, borderRadius: 8, backgroundColor: color.lightBackground2 },
  caption: { fontSize: fontSize.xSmall, letterSpacing: 0.5, color: color.lightForeground3 },
  amount: {
    fontSize: fontSize.xNormal,
    fontWeight: fontWeight.medium,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  date: { fontSize: fontSize.medium, color: color.lightForeground2 },
});
