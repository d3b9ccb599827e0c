import { useRef } from 'react';
import { useSender } from '../../../auth/session/useSender';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Lot } from '../../../types/lot';
import { useAction } from '../../../ui/useAction';
import type { BuyNowOutcome, Purchase } from '../buying/buyNowSteps';

interface PurchaseOptions {
  lot?: Lot;
  userId?: string;
  isAllowed: boolean;
  /** What was bought here already. */
  purchase?: Purchase;
  setPurchase: (purchase: Purchase) => void;
  askForListing: () => Promise<{ lot?: Lot } | undefined>;
  askForOffers: () => Promise<unknown>;
  promptSignIn: () => void;
  submit: FixedPriceItemOperations['submitBuyNowRequestForItemV2'];
}

/**
 * Buys a listing, once: a purchase without an answer is looked for before another one is sent. Gives
 * no outcome where the page itself tells how things stand.
 */
export function usePurchase(options: PurchaseOptions) {
  const { lot, userId, isAllowed, purchase, setPurchase, askForListing, submit } = options;
  const { followSender } = useSender(options.promptSignIn);
  const isAnswerMissing = useRef(false);
  const lastRequest = useRef<symbol>(undefined);

  /** Asks the house whom it has sold the listing to. */
  const findPurchase = async (price: number): Promise<BuyNowOutcome | undefined> => {
    const answer = await askForListing();
    isAnswerMissing.current = !answer;
    if (userId === undefined || answer?.lot?.winner_id !== userId) return 'unknown_error';
    // An offer was accepted first, which is always lower: the banner says so.
    if ((answer.lot.final_price ?? price) < price) {
      await options.askForOffers();
      return undefined;
    }
    setPurchase({});
    return 'success';
  };

  const { run } = useAction(async (price: number): Promise<BuyNowOutcome | undefined> => {
    if (purchase) return 'success';
    if (isAnswerMissing.current) {
      const outcome = await findPurchase(price);
      if (outcome !== 'unknown_error' || isAnswerMissing.current) return outcome;
    }
    if (!lot || !isAllowed) return 'unknown_error';
    if (!(price > 0)) return 'invalid_input';
    const isSenderHere = followSender();
    const { status, order } = await submit(lot.lot_id, price);
    const isBought = status === 'OK';
    if (!isSenderHere(isBought)) return undefined;
    if (!isBought) return findPurchase(price);
    setPurchase({ order });
    askForListing();
    return 'success';
  });

  /** A window that was closed and opened again may ask while it runs: only the last one is told. */
  const buyNow = async (price: number): Promise<BuyNowOutcome | undefined> => {
    const request = Symbol('purchase');
    lastRequest.current = request;
    const outcome = await run(price);
    return request === lastRequest.current ? outcome : undefined;
  };
  return { buyNow };
}
