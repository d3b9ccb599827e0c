import { useRef } from 'react';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Lot } from '../../../types/lot';
import { useAction } from '../../../ui/useAction';
import type { BuyNowOutcome } from '../buying/buyNowSteps';

export interface Purchase {
  /** The new order's number, where the house has told it. */
  order?: string;
}

interface PurchaseOptions {
  lot?: Lot;
  userId?: string;
  isAllowed: boolean;
  /** What was bought here already. */
  purchase?: Purchase;
  setPurchase: (purchase: Purchase) => void;
  askForListing: () => Promise<{ lot?: Lot } | undefined>;
  submit: FixedPriceItemOperations['submitBuyNowRequestForItemV2'];
}

/** Buys a listing, once: a purchase without an answer is looked for before another one is sent. */
export function usePurchase(options: PurchaseOptions) {
  const { lot, userId, isAllowed, purchase, setPurchase, askForListing, submit } = options;
  const isAnswerMissing = useRef(false);

  /** Asks the house whom it has sold the listing to. */
  const findPurchase = async () => {
    const answer = await askForListing();
    isAnswerMissing.current = !answer;
    const isFound = userId !== undefined && answer?.lot?.winner_id === userId;
    if (isFound) setPurchase({});
    return isFound;
  };

  return useAction(async (price: number): Promise<BuyNowOutcome> => {
    if (purchase) return 'success';
    if (isAnswerMissing.current) {
      if (await findPurchase()) return 'success';
      if (isAnswerMissing.current) return 'unknown_error';
    }
    if (!lot || !isAllowed) return 'unknown_error';
    if (!(price > 0)) return 'invalid_input';
    const { status, order } = await submit(lot.lot_id, price);
    if (status !== 'OK') return (await findPurchase()) ? 'success' : 'unknown_error';
    setPurchase({ order });
    askForListing();
    return 'success';
  });
}
