/*
 * Draws the price line of an auction lot. The bid is first checked against the reserve, the
 * outcome picks the label, and the lot's status then decides what stands beside it: nothing, a
 * total with the premium, or an amount that counts up to the current bid.
 */
import { StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { Lot } from '../../../../types/lot';
import { renderCurrentBidTextWithReserve } from '../../../../ui/orv/info/renderCurrentBidTextWithReserve';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import {
  checkForReserve,
  checkForReserveNotMet,
  getSingleLotBidText,
  type LotType,
} from '../../../../utils/lotStates';
import { calculateBuyersPremium } from '../../../../utils/money/buyersPremium';
import { convertNumberToCurrency } from '../../../../utils/money/currency';
import { CountingAmount } from '../../../lot/card/CountingAmount';
import { LotInfoLine } from '../../../ownLists/LotInfoLine';

interface AccountLotPriceProps {
  lot: Lot;
  lotStatus: LotType;
  bidValue: number;
  /** Nobody is known to have bid that much. */
  isOpeningPrice: boolean;
}

/** What a lot costs by now, and whether that meets its reserve. */
export function AccountLotPrice(props: AccountLotPriceProps) {
  const { lot, lotStatus, bidValue } = props;
  // A missing answer becomes an empty string, so that the test for an unsold lot and the title can
  // both rely on a string.
  const reserve = checkForReserve(bidValue, lot.reserve_amount) ?? '';
  // An unsold lot without a reserve text does not count here, and so still shows its amount.
  const isUnsold = lotStatus === 'COMPLETED_UNSOLD' && reserve !== '';
  // The unsold case goes first: such a lot keeps its own label even if nobody is known to have
  // bid.
  const isStartingBid = !isUnsold && props.isOpeningPrice;
  // 'PREVIEW' is passed in place of the real status to get the label for a starting bid. A 'LIVE'
  // lot at its opening price is therefore labelled like a preview lot.
  const label = getSingleLotBidText(
    isStartingBid ? 'PREVIEW' : lotStatus,
    checkForReserveNotMet(bidValue, lot.reserve_amount),
  );
  const title = renderCurrentBidTextWithReserve(
    label,
    reserve,
    [styles.title, isUnsold && styles.strong],
    styles.reserve,
  );
  // The title says it all here, so no amount follows.
  if (isUnsold) return <LotInfoLine title={title} />;
  // The premium is added only for a sold lot with a known bid. An opening price is shown as it is,
  // even if the status says sold.
  return (
    <LotInfoLine title={title}>
      {lotStatus === 'COMPLETED_SOLD' && !isStartingBid ? (
        getPriceWithPremium(lot, bidValue)
      ) : (
        <CountingAmount
          amount={bidValue}
          duration={200}
          numberOfLines={1}
          style={styles.amount}
          testID="lot-bid-price"
        />
      )}
    </LotInfoLine>
  );
}

/** What the buyer paid for a lot, with the premium on top. */
function getPriceWithPremium(lot: Lot, price: number): string {
  // The lot's own premium and end go into the sum, so the lot passed must be the one that the
  // price belongs to.
  const total = calculateBuyersPremium(price, lot.buyer_premium, lot.end_timestamp);
  return `${convertNumberToCurrency(total)} w/ ${appI18n.string(translationKeys.singleLot.buyPremium)}`;
}

const styles = StyleSheet.create({
  title: { fontSize: fontSize.small, color: color.lightForeground2 },
  strong: { fontWeight: fontWeight.bold, color: color.lightForeground1 },
  reserve: { fontSize: fontSize.small },
  amount: {
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
});
