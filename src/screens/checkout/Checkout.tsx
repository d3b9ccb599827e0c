/*
 * Puts one order's checkout together from a single state hook. The outer component reads the order
 * from the route and mounts the inner one for it; the inner one hands its props to
 * useOrderCheckout and passes parts of the returned page on to the sections, which report back
 * through the callbacks they get. No state is held here, so the steps, the summary and the total
 * draw on the same object. A visitor without a session is sent to sign in.
 */
import { useLinkBuilder } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigateToSignIn } from '../../auth/session/navigation/useNavigateToSignIn';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { env } from '../../config/env';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { withCheckout } from '../../store/connectors/withCheckout';
import { LoadFailed } from '../../ui/LoadFailed';
import { ActionModal } from '../../ui/orv/modals/ActionModal';
import { useParams } from '../../ui/useParams';
import { CheckoutFrame } from './CheckoutFrame';
import { OrderIssue } from './OrderIssue';
import { BillingSummarySection } from './sections/billing/BillingSummarySection';
import { ConfirmOrder } from './sections/billing/ConfirmOrder';
import { ItemSection } from './sections/items/ItemSection';
import { PaymentSection } from './sections/payment/PaymentSection';
import { ShippingSection } from './sections/shipping/ShippingSection';
import { type OrderCheckoutOptions, useOrderCheckout } from './useOrderCheckout';

/** Where one order goes, how it is paid, and what it costs. */
function OrderCheckout(props: OrderCheckoutOptions) {
  const { orderId } = props;
  const page = useOrderCheckout(props);
  const { own, shipping, sendTo, totals, calculate, isLoading, isLocked } = page;
  const { buildHref } = useLinkBuilder();

  // The effect depends on isLoggedIn, so a session that ends while the checkout is open leads to
  // the sign-in as well.
  const { isLoggedIn } = useIsSessionActive();
  const navigateToSignIn = useNavigateToSignIn();
  useEffect(() => {
    if (!isLoggedIn) navigateToSignIn();
  }, [isLoggedIn, navigateToSignIn]);

  // The hooks stand above this return, since React needs the same hooks in the same order on each
  // render, with or without own.
  if (!own) return <ScreenWrapper isLoading />;
  const data = own.checkoutData?.data;
  // An error counts only once loading has ended, so a retry shows the loading state and not the
  // old error.
  const isUnknown = !isLoading && own.showError;

  // Built here once and placed by CheckoutFrame, after the steps or beside them. While the order
  // is locked, removeCoupon is undefined, so the section gets no way to take a coupon off.
  const summary = (
    <BillingSummarySection
      subtotal={data?.priceTotal}
      buyersPremium={data?.bpTotal}
      shippingHandlingCost={totals.shippingAndHandling}
      insurance={data?.fees?.insurance}
      tax={totals.tax}
      creditCardFees={totals.paymentFees}
      adjustments={data?.adjustments}
      adjustmentsTotal={data?.adjustmentsTotal}
      balancePurchaseType={data?.balancePurchaseType}
      balanceTotal={data?.balanceTotal}
      isLoading={isLoading}
      isUnknown={isUnknown}
      removeCoupon={isLocked ? undefined : page.removeCoupon}
    />
  );
  // An unknown price passes no total on, whatever totals still holds. The button is off while a
  // payment runs and also while the card is awaited.
  const payment = (
    <ConfirmOrder
      total={isUnknown ? undefined : totals.total}
      isLoading={isLoading}
      disableCheckoutBtn={page.isPaying || page.isWaitingForCard}
      isPaid={page.isPaid}
      note={page.paymentNote}
      initiateConfirmPayment={page.initiateConfirmPayment}
    />
  );

  // Without sections the notice takes their place, and a retry is offered only when no errorType
  // is set. An order without a chosen shipping method opens on 'address'. The bank's return
  // address is the site's address followed by the path of this same order.
  return (
    <ScreenWrapper>
      {page.hasSections ? (
        <CheckoutFrame summary={summary} payment={payment}>
          <ShippingSection
            sectionNumber={1}
            activeShippingSection={shipping.shippingMethod ?? 'address'}
            setActiveShippingSection={sendTo}
            areTermsAccepted={Boolean(shipping.termsCheckboxChecked)}
            setTermsAccepted={page.acceptTerms}
            isShipToVaultDisabled={page.isShipToVaultDisabled}
            prepopulatedAddress={data?.address}
            prepopulatedName={data?.name}
            isEditingAddress={page.isEditingAddress}
            setIsEditingAddress={page.setIsEditingAddress}
            calculateFor={(address) => sendTo('address', address)}
            setError={page.setError}
            isLoading={isLoading}
            isLocked={isLocked}
          />
          <PaymentSection
            sectionNumber={2}
            choice={page.payment}
            accountBalance={data?.accountBalance ?? 0}
            applicableBalance={totals.applicableBalance}
            isCoveredByBalance={totals.isCoveredByBalance}
            setUseBalance={page.setUseBalance}
            {...page.cvcInputs}
            addACHAccountHandler={page.payByBank}
            achClientId={data?.achClientId}
            ACHReturnURL={env.envURL + buildHref('checkout', { orderId })}
            reloadCheckoutData={() => calculate()}
            setError={page.setError}
            isLoading={isLoading}
            isLocked={isLocked}
          />
          <ItemSection sectionNumber={3} lots={data?.lots ?? []} isLoading={isLoading} />
        </CheckoutFrame>
      ) : (
        <>
          <OrderIssue />
          {own.errorType ? null : <LoadFailed onRetry={() => calculate()} />}
        </>
      )}
      {/* Mounted with its message only, so that it lies over an open editor. */}
      {page.isProblemShown ? (
        <ActionModal
          isVisible
          heading={appI18n.string(translationKeys.checkout.noCheckout.noCheckoutHeader)}
          subHeading={page.problem?.text}
          closeModal={page.closeProblem}
          isFooterHidden
        />
      ) : null}
    </ScreenWrapper>
  );
}

function Checkout(props: Omit<OrderCheckoutOptions, 'orderId'>) {
  // This id is set after the spread props, so the route decides which order is shown.
  const { orderId } = useParams('checkout');
  // A link can give the open checkout another order: it starts anew then.
  return <OrderCheckout key={orderId} {...props} orderId={orderId} />;
}

export default withCheckout(Checkout);
