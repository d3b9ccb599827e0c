import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';
import { BuyNowCheckout } from '../buying/BuyNowCheckout';
import { MakeOfferCheckout } from '../buying/MakeOfferCheckout';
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
}

const { error } = translationKeys.fixedPrice.checkout;
const prompts = {
  buyNow: { heading: error.noLoginBuyErrorHeading, subHeading: error.noLoginBuyErrorSubheading },
  makeOffer: {
    heading: error.noLoginOfferErrorHeading,
    subHeading: error.noLoginOfferErrorSubheading,
  },
};

export function ItemModals(props: ItemModalsProps) {
  const { lot, item, payment, userId, isInFront, opened, open } = props;
  const close = () => open(undefined);
  const listingPrice = lot.current_price ?? 0;

  if (!userId) {
    return Object.entries(prompts).map(([modal, { heading, subHeading }]) => (
      <ActionModal
        key={modal}
        isVisible={isInFront && opened === modal}
        heading={appI18n.string(heading)}
        subHeading={appI18n.string(subHeading)}
        primaryButtonTitle={appI18n.string(translationKeys.singleLot.signIn)}
        isSignInPrompt
        closeModal={close}
      />
    ));
  }
  return (
    <>
      {opened === 'buyNow' ? (
        <BuyNowCheckout
          isVisible={isInFront}
          listingPrice={listingPrice}
          buyerPremium={lot.buyer_premium}
          lotTitle={lot.title}
          buyNow={item.buyNow}
          order={item.purchase?.order}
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
      />
    </>
  );
}
