/*
 * Shows the price of a lot and, except for fixed prices and simple auctions, the count of bids
 * with a link to their history. `BidFigures` decides which parts appear, and `Price` animates the
 * amount and words it by the lot's state. `LotBidInfo` draws this component and also supplies its
 * props; as only the type is imported from there, the two files don't depend on each other in a
 * circle at run time.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { calculateBuyersPremium } from '../../../utils/money/buyersPremium';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { formatTestId } from '../../../utils/testIds';
import { useCountingAmount } from '../card/useCountingAmount';
import type { LotBidInfoProps } from './LotBidInfo';

const { singleLot } = translationKeys;
const { bidText, history } = singleLot.bid.bidKeys;
const { bidHistory, bidPrice } = OrvDataTextId.singleItemPage;

/** What the lot costs now, without and with the buyer's premium, and how many bids led there. */
export function BidFigures(props: LotBidInfoProps) {
  // The title only serves the test id, so a missing one may become an empty text.
  const { numberOfBids, lotTitle = '' } = props;
  // A `currentBid` of 0 means an unknown price and draws none. The count waits for `isCountKnown`,
  // so that no wrong number shows up while loading, but the history link keeps its place and is
  // merely disabled until `toggleBidHistory` arrives. Only a count of exactly 1 goes without the
  // plural s; 0 and 2 both get it.
  return (
    <View style={styles.figures}>
      {props.currentBid ? <Price {...props} /> : null}
      {props.lotType === 'FIXED_PRICE' || props.isSimpleAuction ? null : (
        <View style={styles.count}>
          {props.isCountKnown ? (
            <OrvText style={styles.small}>
              {`${numberOfBids} ${appI18n.string(bidText).toLowerCase()}${numberOfBids === 1 ? '' : 's'}`}
            </OrvText>
          ) : null}
          <OrvTouchableOpacity
            onPress={props.toggleBidHistory}
            disabled={!props.toggleBidHistory}
            hitSlop={12}
            testID={formatTestId(`${bidHistory}-${lotTitle}`)}
          >
            <OrvText
              style={[
                styles.link,
                CommonTextStyles.underlineText,
                !props.toggleBidHistory && styles.linkOff,
              ]}
            >
              {appI18n.string(history.show)}
            </OrvText>
          </OrvTouchableOpacity>
        </View>
      )}
    </View>
  );
}

/** Sold lots show what their buyer paid, with the winning bid below. */
function Price({ currentBid, isOpeningPrice, lotType, ...props }: LotBidInfoProps) {
  // Both amounts come from this one counting value, so the bid and the total stay in step while
  // they run up to a new price.
  const shownBid = useCountingAmount(currentBid, { duration: 300, delay: 500 });
  const bid = convertNumberToCurrency(shownBid);
  // The result is shown as the full price with the premium, not as the premium alone. The lot's
  // end goes in because it decides which premium rule holds.
  const total = convertNumberToCurrency(
    calculateBuyersPremium(shownBid, props.buyersPremium, props.lotEndTimeStamp),
  );
  // Begins with a space since it is put straight behind the total in both layouts.
  const withPremium = ` w/ ${appI18n.string(singleLot.buyPremium)}`;
  // A sold lot whose bids aren't known only has its opening price, which must not be called a
  // winning bid. It is shown like an unsold one: bid on top, total below.
  const isSold = lotType === 'COMPLETED_SOLD' && !isOpeningPrice;
  return (
    <>
      <OrvText style={styles.price} testID={bidPrice}>
        {isSold ? total : bid}
        {isSold ? <OrvText style={styles.premium}>{withPremium}</OrvText> : null}
      </OrvText>
      <OrvText style={styles.small}>
        {isSold ? `${bid} ${appI18n.string(singleLot.winningBid)}` : total + withPremium}
      </OrvText>
    </>
  );
}

/**
 * `tabular-nums` gives all digits the same width, so the price doesn't jitter while it counts.
 */
const styles = StyleSheet.create({
  figures: { alignItems: 'flex-end' },
  price: {
    fontSize: fontSize.xxLarge,
    fontWeight: fontWeight.medium,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
    color: color.lightForeground1,
  },
  premium: { fontSize: fontSize.small, fontWeight: fontWeight.light, color: color.black },
  small: { fontSize: fontSize.small, textAlign: 'right', color: color.lightForeground3 },
  count: { flexDirection: 'row', justifyContent: 'flex-end', gap: 6, marginTop: 4 },
  link: { fontSize: fontSize.small, color: color.lightForeground1 },
  linkOff: { color: color.lightForeground3 },
});
