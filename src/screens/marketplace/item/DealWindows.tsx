/*
 * Joins a listing's data to the two checkout windows. Each window runs its own hook, usePurchase
 * or useOffer, with the deal and the store operation that sends it, and spreads what the hook
 * returns into the checkout. Because the hooks run in the windows, React state that they hold is
 * gone once a window is no longer rendered.
 */
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import { BuyNowCheckout } from '../buying/BuyNowCheckout';
import { MakeOfferCheckout } from '../buying/MakeOfferCheckout';
import type { Deal } from './useItem';
import { useOffer } from './useOffer';
import type { OfferPayment } from './useOfferPayment';
import { usePurchase } from './usePurchase';

interface BuyNowWindowProps extends Deal {
  isVisible: boolean;
  submit: FixedPriceItemOperations['submitBuyNowRequestForItemV2'];
}

/** Where a listing is bought. */
export function BuyNowWindow({ isVisible, submit, ...deal }: BuyNowWindowProps) {
  // The props written after the spread win over any of the same name from the hook, here and in
  // MakeOfferWindow.
  const { lot, item, close } = deal;
  return (
    <BuyNowCheckout
      {...usePurchase(deal, submit)}
      isVisible={isVisible}
      listingPrice={lot.current_price}
      buyerPremium={lot.buyer_premium}
      lotTitle={lot.title}
      purchase={item.purchase}
      closeModal={close}
    />
  );
}

interface MakeOfferWindowProps extends Deal {
  isVisible: boolean;
  submit: FixedPriceItemOperations['submitUserOfferForItem'];
  payment: OfferPayment;
  openBuyNow: () => void;
}

/** Where an offer is made for a listing. */
export function MakeOfferWindow(props: MakeOfferWindowProps) {
  // What remains in "deal" goes to useOffer, while the payment is split into the props that the
  // checkout takes.
  const { isVisible, submit, payment, openBuyNow, ...deal } = props;
  const { lot, item, close } = deal;
  return (
    <MakeOfferCheckout
      {...useOffer(deal, submit)}
      isVisible={isVisible}
      listingPrice={lot.current_price}
      lotTitle={lot.title}
      offersRemaining={item.offersRemaining}
      payment={payment.inputs}
      defaultCard={payment.defaultCard}
      onClickPayment={payment.checkPayment}
      closeModal={close}
      openBuyNowModal={openBuyNow}
    />
  );
}
