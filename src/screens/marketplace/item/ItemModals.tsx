/*
 * Chooses what is open above a listing's page from one name, "opened", so two of these windows
 * can't be open together. A guest gets only the sign-in prompts; a user gets the window to buy or
 * to offer, or the modals that manage offers. Closing sets the name to undefined through the
 * page's "open".
 */
import type { FollowSending } from '../../../auth/session/useOutcome';
import type { Lot } from '../../../types/lot';
import { BuyNowWindow, MakeOfferWindow } from './DealWindows';
import { GuestPrompts } from './GuestPrompts';
import { OfferModals } from './OfferModals';
import type { DealOperations, Item } from './useItem';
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
  operations: DealOperations;
  /** They outlast the page, which goes with the session: see `useOutcome`. */
  followPurchase: FollowSending;
  followOffer: FollowSending;
}

export function ItemModals(props: ItemModalsProps) {
  // The remaining props are read where they are used. The buying window is the one exception to
  // the rule below: it stays open once there is a purchase, so that it can show the result.
  const { lot, item, userId, isInFront, open, operations, followOffer } = props;
  // Nobody can offer for what is bought, or answer an offer.
  const opened = item.purchase && props.opened !== 'buyNow' ? undefined : props.opened;
  const close = () => open(undefined);

  if (!userId) return <GuestPrompts opened={opened} close={close} />;
  // Opening decides whether a window is rendered, and isInFront only whether it is visible. A user
  // who goes to another page and returns therefore finds the window with its React state kept.
  const deal = { lot, item, userId, isVisible: isInFront, close };
  return (
    <>
      {opened === 'buyNow' ? (
        <BuyNowWindow
          {...deal}
          follow={props.followPurchase}
          submit={operations.submitBuyNowRequestForItemV2}
        />
      ) : null}
      {opened === 'makeOffer' ? (
        <MakeOfferWindow
          {...deal}
          follow={followOffer}
          submit={operations.submitUserOfferForItem}
          payment={props.payment}
          openBuyNow={() => open('buyNow')}
        />
      ) : null}
      <OfferModals
        lot={lot}
        opened={opened}
        isInFront={isInFront}
        mostRecentOffer={item.mostRecentOffer}
        onClose={close}
        follow={followOffer}
      />
    </>
  );
}
