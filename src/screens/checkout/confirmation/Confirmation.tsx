/*
 * Loads one order and shows it as paid either because the server says so or because a payment for
 * it is remembered. The outer component takes the order id from the route and keys the inner one
 * by user and order; the inner one asks the server while its screen is in front, and goes on
 * asking while only the remembered payment speaks for the order. The result goes to PaidOrder or,
 * with neither proof, to OrderIssue. Orders arrive through the shared checkout store, so a screen
 * uses the stored order only if its id matches.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInvoicePDF } from '../../../api/orders/documents';
import { useNavigateToSignIn } from '../../../auth/session/navigation/useNavigateToSignIn';
import { useSendingKey } from '../../../auth/session/underWay';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { OrvDataTextId } from '../../../config/testIds';
import { ScreenWrapper } from '../../../frame/ScreenWrapper';
import { useAskRepeatedly } from '../../../frame/useAskRepeatedly';
import { useIsInFront } from '../../../frame/useIsInFront';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { withAccount } from '../../../store/connectors/withAccount';
import { type CheckoutOperations, withCheckout } from '../../../store/connectors/withCheckout';
import type { CheckoutState } from '../../../store/slices/checkout';
import type { CheckoutOrderData } from '../../../types/checkout';
import { LoadFailed } from '../../../ui/LoadFailed';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { useDownload } from '../../../ui/useDownload';
import { useParams } from '../../../ui/useParams';
import { OrderIssue } from '../OrderIssue';
import { findJustPaid, findPaidOrder, isOrderPaid, type PaymentOutcome } from '../paidOrders';
import { getPaidHeading } from '../paymentTexts';
import { Explanation } from './Explanation';
import { OrderBlock } from './OrderBlock';

interface ConfirmationProps extends Pick<CheckoutOperations, 'getOrderData'> {
  orderId?: string;
  checkout: CheckoutState;
}

/** For an order that is paid, but still reads as if it weren't. */
const ASK_EVERY_MS = 5_000;

/** Confirms an order that is paid, or on its way to be, and hands out its invoice. */
function OrderConfirmation({ orderId, checkout, getOrderData }: ConfirmationProps) {
  const isInFront = useIsInFront();
  const { orderData, orderId: storedId } = checkout.checkoutData ?? {};
  const order = storedId === orderId ? orderData : undefined;
  const [isAnswered, setIsAnswered] = useState(false);
  // Without an order id load returns at once and nothing would end the loading, so the screen
  // starts as failed.
  const [hasFailed, setHasFailed] = useState(!orderId);
  const [justPaid, setJustPaid] = useState<PaymentOutcome>();

  // What an earlier visit left is old, and another order's page may have taken its place since.
  const isLoading = !hasFailed && !(isAnswered && order);
  const paymentKey = useSendingKey('payment', orderId);
  const load = useCallback(async () => {
    if (!orderId || !paymentKey) return;
    const { success } = await getOrderData(orderId);
    // The remembered payment is looked up after a failed request as well, since it can confirm the
    // order without the server's data.
    setJustPaid((await findJustPaid(paymentKey)) ?? findPaidOrder(paymentKey));
    setIsAnswered(true);
    setHasFailed(!success);
  }, [orderId, paymentKey, getOrderData]);
  // A request starts because isLoading is true: on the first visit, after a retry, and on return
  // to a screen whose order was replaced in the store.
  useEffect(() => {
    if (isInFront && isLoading) load();
  }, [isInFront, isLoading, load]);

  // An order without a status tells as little as none.
  const isKnown = Boolean(order?.invoiceStatus);
  const isPaid = isOrderPaid(order?.invoiceStatus);
  // Asking ends once the order reads paid; an unpaid order without a remembered payment isn't
  // asked for again.
  useAskRepeatedly(!isPaid && justPaid !== undefined, load, ASK_EVERY_MS);
  const paidOrder = isPaid ? order : justPaid;
  // Clearing both flags makes isLoading true again, and the effect above then sends the request.
  const loadAgain = () => {
    setIsAnswered(false);
    setHasFailed(false);
  };

  const { isLoggedIn } = useIsSessionActive();
  const navigateToSignIn = useNavigateToSignIn();
  useEffect(() => {
    if (!isLoggedIn) navigateToSignIn();
  }, [isLoggedIn, navigateToSignIn]);

  return (
    <ScreenWrapper isScrollViewEnabled isLoading={isLoading}>
      {paidOrder ? <PaidOrder order={paidOrder} /> : <OrderIssue />}
      {isKnown || !orderId ? null : <LoadFailed onRetry={loadAgain} />}
    </ScreenWrapper>
  );
}

/**
 * The order may be a remembered outcome that lacks costs and invoice number, so the block and the
 * button each depend on their field being there.
 */
function PaidOrder({ order }: { order: CheckoutOrderData }) {
  const { invoiceNumber, paymentMethod } = order;
  // The button exists only with an invoice number, so a press can't ask for the invoice
  // "undefined".
  const { download, isDownloading } = useDownload(() => getInvoicePDF(String(invoiceNumber)));
  return (
    <View style={styles.page}>
      <OrvText
        accessibilityRole="header"
        style={CommonTextStyles.display5Text}
        testID={OrvDataTextId.confirmation.headerText}
      >
        {getPaidHeading(paymentMethod)}
      </OrvText>
      <Explanation paymentMethod={paymentMethod} />
      {order.costMetadata ? <OrderBlock order={order} /> : null}
      {invoiceNumber ? (
        <OrvButton
          title={appI18n.string(translationKeys.buttons.buttonKeys.downloadInvoice)}
          pallet="black"
          isLoading={isDownloading}
          onPress={download}
          styles={styles.button}
          textStyles={CommonTextStyles.body1StrongText}
        />
      ) : null}
    </View>
  );
}

function Confirmation(props: Omit<ConfirmationProps, 'orderId'>) {
  const { orderId } = useParams('confirmation');
  // The next user of the phone may come back to this screen.
  const key = useSendingKey('payment', orderId);
  return <OrderConfirmation key={key} {...props} orderId={orderId} />;
}

export default withAccount(withCheckout(Confirmation));

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 20, padding: 16, paddingTop: 24 },
  button: { maxWidth: '100%', marginVertical: 0 },
});
