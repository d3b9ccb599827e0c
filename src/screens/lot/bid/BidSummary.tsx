/*
 * Lays out the figures of a bid as rows: the user's own amount, the price of the lot and the time
 * left. Each row depends on its own value and drops out when that is missing, or 0 for the
 * amounts. Both amounts go through `Amount`, so they carry their premium in the same way. The
 * component takes the modal's props whole and hands them on, and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { renderCurrentBidTextWithReserve } from '../../../ui/orv/info/renderCurrentBidTextWithReserve';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { calculateBuyersPremium } from '../../../utils/money/buyersPremium';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import type { BidModalProps } from './BidModal';
import { TimeLeft } from './TimeLeft';

const { singleLot, Account } = translationKeys;
const { yourBid, buyersPremiumText } = singleLot.bid.bidKeys;

/**
 * Takes a translation key, not a text, and adds the colon that the translations leave out.
 */
const label = (key: string) => `${appI18n.string(key)}:`;

/** What is being bid, what the lot stands at, and how long it still runs. */
export function BidSummary(props: BidModalProps) {
  // `userBid` is 0 until an amount waits for confirmation, so the first row and its premium note
  // show only then. A `currentBid` of 0 stands for an unknown price and must not appear as $0.
  // `isOpeningPrice` changes only the label of that row, not its amount.
  const { userBid, currentBid, reserveText = '' } = props;
  return (
    <View>
      {userBid ? (
        <>
          <InfoRow titleStyles={styles.title} title={label(yourBid)} containerStyle={styles.row}>
            <Amount {...props} amount={userBid} />
          </InfoRow>
          <OrvText style={styles.note}>{appI18n.string(buyersPremiumText)}</OrvText>
        </>
      ) : null}
      <OrvDivider dividerStyles={styles.divider} />
      {currentBid ? (
        <>
          <InfoRow
            containerStyle={styles.row}
            title={renderCurrentBidTextWithReserve(
              label(props.isOpeningPrice ? singleLot.startingBid : singleLot.currentBid),
              reserveText,
              styles.title,
              styles.reserve,
            )}
          >
            <Amount {...props} amount={currentBid} />
          </InfoRow>
          <OrvDivider dividerStyles={styles.divider} />
        </>
      ) : null}
      {props.timeStamp ? (
        <>
          <InfoRow
            titleStyles={styles.title}
            title={label(singleLot.remaining)}
            containerStyle={styles.row}
          >
            <TimeLeft {...props} timeStamp={props.timeStamp} />
          </InfoRow>
          <OrvDivider dividerStyles={styles.divider} />
        </>
      ) : null}
    </View>
  );
}

/** A bid, and what it comes to with the buyer's premium. */
function Amount({ amount, premium, lotEndTimeStamp }: BidModalProps & { amount: number }) {
  // The premium is a percentage: 1000 at 20 comes to 1200, shown as $1,000 with $1,200 below it.
  // The end of the lot goes into the calculation too, so it has to be passed along with the rate.
  // `amount` is set after the spread props by both callers, which lets one component serve the
  // user's bid and the lot's price.
  const total = calculateBuyersPremium(amount, premium, lotEndTimeStamp);
  return (
    <>
      <OrvText style={styles.amount}>{convertNumberToCurrency(amount)}</OrvText>
      <OrvText style={styles.premium}>
        {convertNumberToCurrency(total) + appI18n.string(Account.summary.biddingTotal.premium)}
      </OrvText>
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 8, columnGap: 16 },
  divider: { marginVertical: 0 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  reserve: { marginTop: 4, fontSize: fontSize.small },
  amount: {
    fontSize: fontSize.large,
    fontWeight: fontWeight.medium,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
    color: color.lightForeground1,
  },
  premium: { fontSize: fontSize.small, textAlign: 'right', color: color.lightForeground3 },
  note: {
    marginBottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: color.lightWarning3,
    color: color.lightWarning1,
    fontSize: fontSize.small,
    textAlign: 'center',
  },
});
