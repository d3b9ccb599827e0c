/*
 * Lets the user choose a maximum bid for one lot and puts it in the queue, changes it there or
 * takes it out. A quick amount and a typed amount exclude each other, and together they yield the
 * one amount that the button's title, its look and the submit step all depend on. The offer is
 * computed from the lot's price and the user's own maximum. Submitting either shows a problem and
 * stays open, or changes the queue and closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { BulkBidOperations } from '../../../store/connectors/withBulkBid';
import type { BulkBidState } from '../../../store/slices/bulkBid';
import { AmountField } from '../../../ui/forms/AmountField';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { formatTestId } from '../../../utils/testIds';
import { getCustomBidError } from '../bid/bidSteps';
import { getBulkBidOffer } from './bulkBidOffer';

export interface BulkBidFormProps
  extends Pick<BulkBidOperations, 'addBidToQueue' | 'removeBidFromQueue'> {
  bulkBid: BulkBidState;
  lotId: string;
  lotTitle?: string;
  /** What the lot's card shows. */
  lotPrice?: number;
  /**
   * Zero and unknown differ: at a price of 100 a lot with 0 bids takes 100 itself, while at 150 an
   * unknown number leads to a minimum of 160, just as 3 bids do.
   */
  lotNumberOfBids?: number;
  /** The user's own maximum or the current bid, as far as known. */
  ownMaximum: number;
  isWide: boolean;
  onClose: () => void;
}

const { addPendingBid, clearBid, updateBid } = translationKeys.buttons.buttonKeys;
const { customAmount } = translationKeys.singleLot.bid.bidKeys;
const ids = OrvDataTextId.bulkBid;

/** Chooses a maximum bid for a lot: one of a few quick amounts, or one's own. */
export function BulkBidForm(props: BulkBidFormProps) {
  // `lotId` has to stand before `lotTitle`, whose default reads it. The title ends up in test ids
  // alone.
  const { lotId, lotTitle = lotId, lotPrice = 0, lotNumberOfBids, isWide, onClose } = props;
  const queued = props.bulkBid.bidQueue.find((bid) => bid.lotId === lotId);
  // A wide window asks for three quick amounts, a narrow one for two.
  const offerFrom = (price: number) => getBulkBidOffer(price, lotNumberOfBids, isWide ? 3 : 2);
  // The higher of the two counts, since a bid has to go beyond what the user already offers. With
  // a price of 100, an own maximum of 150 and 2 bids, the minimum is 160 and 170 is among the
  // quick amounts.
  const { minimumBid, quickAmounts } = offerFrom(Math.max(lotPrice, props.ownMaximum));

  // Read once, when the form is mounted, so later changes to the queue don't overwrite what the
  // user is choosing. A queued amount that isn't a quick amount at the lot's price goes into the
  // field: 12345 becomes the text "12345". With nothing queued both stay empty.
  const [{ quickAmount, customText }, setChoice] = useState(() => {
    const amount = queued?.bidAmount ?? 0;
    return offerFrom(lotPrice).quickAmounts.includes(amount)
      ? { quickAmount: amount, customText: '' }
      : { quickAmount: 0, customText: amount ? String(amount) : '' };
  });
  const [errorMessage, setErrorMessage] = useState('');
  // Whatever sets one of the two resets the other, so text that isn't a number falls back to 0 and
  // not to an earlier quick amount.
  const amount = Number(customText) || quickAmount;
  // Choosing the queued amount again means taking the bid out. With nothing queued this is false,
  // as undefined equals no number.
  const isClearing = queued?.bidAmount === amount;

  const submit = () => {
    // Taking a bid out skips the check of the amount, so a queued bid that has since become too
    // low can still be removed.
    if (queued && isClearing) {
      props.removeBidFromQueue(queued);
    } else {
      // Typed amounts are checked in any case, quick ones just when they are below the minimum.
      // Typing 155 against a minimum of 160 gives a message and leaves the queue as it was.
      const isJudged = Boolean(customText) || amount < minimumBid;
      const problem = isJudged ? getCustomBidError(String(amount), minimumBid) : '';
      setErrorMessage(problem);
      if (problem) return;
      // Serves new and changed bids alike: a queued 170 that is changed to 12345 leaves one entry
      // for the lot, not two.
      props.addBidToQueue(lotId, amount);
    }
    onClose();
  };

  const explanation = (
    <OrvText style={[CommonTextStyles.body3Text, styles.explanation]}>
      {appI18n.string(translationKeys.bulkBid.addBidExplanation)}
    </OrvText>
  );
  // Pressing the chosen quick amount again sets it back to 0. In the test ids the quick amounts
  // count from 1 for a lot with 0 bids and from 0 otherwise. The explanation stands below the
  // button in a wide window and above it in a narrow one.
  return (
    <View style={styles.form}>
      {quickAmounts.map((offered, index) => (
        <OrvButton
          key={offered}
          pallet="white"
          title={convertNumberToCurrency(offered)}
          isCurrent={offered === quickAmount}
          showIcon={offered === quickAmount}
          iconPosition="right"
          customIcon={
            <OrvIcomoonIcon name="check-circle" size={18} color={color.darkBackground1} />
          }
          onPress={() =>
            setChoice({ quickAmount: offered === quickAmount ? 0 : offered, customText: '' })
          }
          styles={[styles.quickBid, offered === quickAmount && styles.chosen]}
          testID={formatTestId(
            `${ids.quickBidButton}-${lotNumberOfBids === 0 ? index + 1 : index}-${lotTitle}`,
          )}
        />
      ))}
      <AmountField
        amount={customText}
        onChangeAmount={(text) => setChoice({ quickAmount: 0, customText: text })}
        placeholder={appI18n.string(customAmount)}
        aria-label={appI18n.string(customAmount)}
        placeholderTextColor={color.lightForeground1}
        inputMode="numeric"
        errorMessage={errorMessage}
        style={[styles.custom, Boolean(customText) && styles.filled]}
        testID={ids.customAmountInput}
      />
      {!isWide && explanation}
      <OrvButton
        title={appI18n.string(!queued ? addPendingBid : isClearing ? clearBid : updateBid)}
        pallet={amount ? 'black' : 'disable'}
        onPress={submit}
        styles={[styles.submit, Boolean(amount) && isClearing && styles.clearing]}
        testID={formatTestId(`${ids.addBidToQueueButton}-${lotTitle}`)}
      />
      {isWide && explanation}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 8 },
  quickBid: {
    maxWidth: '100%',
    justifyContent: 'space-between',
    marginVertical: 0,
    borderWidth: 1,
    borderColor: color.lightStroke1,
    borderRadius: 8,
  },
  chosen: { backgroundColor: color.lightBackground2, borderColor: color.darkBackground1 },
  custom: { borderWidth: 1, borderRadius: 8 },
  filled: { borderColor: color.darkBackground1 },
  explanation: { textAlign: 'center' },
  submit: { maxWidth: '100%', marginVertical: 0, borderRadius: 8 },
  clearing: { backgroundColor: color.lightError2, borderColor: color.lightError2 },
});
