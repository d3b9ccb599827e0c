/*
 * Shows the total of an order, a note on its payment and the button that confirms it. The three
 * parts appear independently of each other: the total while it loads or is known, the note when
 * there is a text, the button until the order is paid. Nothing is paid here; a press only calls
 * the caller's handler.
 */
import { StyleSheet, View } from 'react-native';
import { KeptRoom } from '../../../../frame/KeptRoom';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { OrvText } from '../../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { AmountRow } from './AmountRow';

interface ConfirmOrderProps {
  /** Missing where the order could not be calculated. */
  total?: number;
  isLoading: boolean;
  /**
   * Shown as the button's loading state, just as `isLoading` is, so the two look the same to the
   * buyer.
   */
  disableCheckoutBtn: boolean;
  /** Nothing is left to confirm. */
  isPaid: boolean;
  /** How the payment stands. */
  note?: string;
  initiateConfirmPayment: () => void;
}

/** What is to pay, and the button that pays it. */
export function ConfirmOrder(props: ConfirmOrderProps) {
  // The total is compared with undefined, so a total of 0 is still shown. Without a total, and
  // with loading over, its row goes but the button stays, and the caller has to hold it back
  // through `disableCheckoutBtn`.
  const { total, isLoading, disableCheckoutBtn, isPaid, note, initiateConfirmPayment } = props;
  return (
    <View>
      {isLoading || total !== undefined ? (
        <KeptRoom name="order total" isLoading={isLoading} usualHeight={26}>
          {isLoading ? null : (
            <View testID="checkout-total">
              <AmountRow
                title={appI18n.string(translationKeys.checkout.billingSummary.total)}
                amount={total}
                isStrong
              />
            </View>
          )}
        </KeptRoom>
      ) : null}
      {note ? (
        <OrvText role="alert" style={CommonTextStyles.body2StrongText}>
          {note}
        </OrvText>
      ) : null}
      {isPaid ? null : (
        <OrvButton
          title={appI18n.string(translationKeys.ActionItems.confirmOrder)}
          pallet="black"
          isLoading={isLoading || disableCheckoutBtn}
          onPress={initiateConfirmPayment}
          styles={styles.button}
          textStyles={CommonTextStyles.body1StrongText}
          testID="confirm-order"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { maxWidth: '100%', marginVertical: 0, marginTop: 6, minHeight: 58 },
});
