import type { FollowSending } from '../../../auth/session/useOutcome';
import type { Lot } from '../../../types/lot';
import { BuyNowCheckout } from '../buying/BuyNowCheckout';
import { MakeOfferCheckout } from '../buying/MakeOfferCheckout';
import { GuestPrompts } from './GuestPrompts';
import { OfferModals } from './OfferModals';
import type { Item } from './useItem';
import type { OfferPayment } from './useOfferPayment';

/** What can be open above the page. */
export type ItemModal = 'buyNow' | 'makeOffer' | 'buyerOffers' | 'sellerOffers';

interface ItemModalsProps {
  lot: Lot;
  item: Item;
  payment: OfferPayment;
  userId?: string;
  /** On another page they don't show. */
  isInFront: boolean;
  opened?: ItemModal;
  open: (modal?: ItemModal) => void;
  followAnswer: FollowSending;
}

export function ItemModals(props: ItemModalsProps) {
  const { lot, item, payment, userId, isInFront, opened, open } = props;
  const close = () => open(undefined);
  const listingPrice = lot.current_price;

  if (!userId) return <GuestPrompts opened={opened} close={close} />;
  return (
    <>
      {opened === 'buyNow' ? (
        <BuyNowCheckout
          isVisible={isInFront}
          listingPrice={listingPrice}
          buyerPremium={lot.buyer_premium}
          lotTitle={lot.title}
          buyNow={item.buyNow}
          outcome={item.outcome}
          purchase={item.purchase}
          closeModal={close}
        />
      ) : null}
      {opened === 'makeOffer' ? (
        <MakeOfferCheckout
          isVisible={isInFront}
          listingPrice={listingPrice}
          lotTitle={lot.title}
          offersRemaining={item.offersRemaining}
          payment={payment.inputs}
          defaultCard={payment.defaultCard}
          onClickPayment={payment.checkPayment}
          submitOffer={item.submitOffer}
          closeModal={close}
          openBuyNowModal={() => open('buyNow')}
        />
      ) : null}
      <OfferModals
        lot={lot}
        opened={opened}
        isInFront={isInFront}
        mostRecentOffer={item.mostRecentOffer}
        onClose={close}
        onOfferAction={item.refresh}
        followAnswer={props.followAnswer}
      />
    </>
  );
}
