/*
 * Offers the next two or three amounts as buttons, worked out by `getQuickBids` from the lot's
 * price and its step. A tap hands the amount to `selectQuickBid`; what follows is up to the owner,
 * which in the bid modal asks for a confirmation first.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import type { BidButtonProps } from './BidButton';
import { bidLabel } from './bidControlStyles';
import { getQuickBids } from './bidSteps';

const { bidKeys } = translationKeys.singleLot.bid;
const { quickBidButton } = OrvDataTextId.singleItemPage;

/** The next steps of the bidding, one tap each. */
export function QuickBids(props: BidButtonProps & { isOff: boolean }) {
  const { bidAmount = 0, incrementAmount = 0, lotTitle = '', selectQuickBid } = props;
  const count = props.isThirdButtonShown ? 3 : 2;
  // On a lot that stands at $300 with bids on it, the bid modal offers $325 and $350. The flag for
  // a bid already seen is passed on because the price itself can only be offered while nobody has
  // bid it.
  const quickBids = getQuickBids(bidAmount, incrementAmount, Boolean(props.isQuickBidUsed), count);
  // With no amounts to offer, the heading and the "or" that leads over to the custom field go as
  // well.
  if (quickBids.length === 0) return null;
  return (
    <View>
      <OrvText style={bidLabel}>{`${appI18n.string(bidKeys.quickBid)}:`}</OrvText>
      <View style={styles.row}>
        {quickBids.map(({ step, amount }) => {
          // The formatted amount is for reading only. The tap passes `String(amount)`, so 1000
          // goes out as "1000", without sign or comma.
          const title = `${appI18n.string(bidKeys.bidText)} ${convertNumberToCurrency(amount)}`;
          return (
            <OrvButton
              key={step}
              pallet={props.isOff ? 'disable' : 'black'}
              title={title}
              onPress={() => selectQuickBid?.(String(amount))}
              accessibilityLabel={`${appI18n.string(translationKeys.accessibility.placeBid)} ${title}`}
              testID={`${quickBidButton}-${step}-${lotTitle}`}
              styles={styles.button}
            />
          );
        })}
      </View>
      <OrvText style={styles.or}>{appI18n.string(bidKeys.orText)}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 5 },
  button: { flex: 1, width: 'auto', maxWidth: '100%', paddingHorizontal: 4 },
  or: {
    marginVertical: 4,
    textAlign: 'center',
    fontSize: fontSize.small,
    color: color.lightForeground3,
  },
});
