/*
 * Sends a purchase at a given price through `useSending` and turns its result into a text and a
 * piece of news. `buy` checks the listing and price before it submits, and gives `undefined` if no
 * answer came. `findPurchase` is then the way to ask what became of it. A success is stored on the
 * item, and the user's offers and answers on that listing are dropped.
 */
import { isUnanswered } from '../../../api/http/failures';
import { setUnderWay, useSendingKey } from '../../../auth/session/underWay';
import type { Outcome } from '../../../auth/session/useOutcome';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import { type BuyNowOutcome, buyNowTexts, getStepAfterPurchase } from '../buying/buyNowSteps';
import { describeResult } from '../buying/describeResult';
import { useSending } from '../useSending';
import { findPurchase, type PurchaseResult } from './findPurchase';
import type { Deal } from './useItem';

/**
 * Outcomes after which the listing counts as bought, by which `isDone` decides.
 */
const bought: BuyNowOutcome[] = ['success', 'offer_accepted'];

/**
 * An accepted offer has its own title and skips the steps of buying; other outcomes take their
 * title from the step that they lead to.
 */
function describePurchase(outcome: BuyNowOutcome): Outcome {
  if (outcome === 'offer_accepted') {
    return { isDone: true, title: appI18n.string(translationKeys.fixedPrice.acceptedOffer) };
  }
  const step = getStepAfterPurchase(outcome);
  return describeResult(step, buyNowTexts[step].title);
}

/** Buys a listing, once, and tells what became of it. */
export function usePurchase(
  { lot, item, userId, follow, close }: Deal,
  submit: FixedPriceItemOperations['submitBuyNowRequestForItemV2'],
) {
  const offerKeys = [useSendingKey('offer', lot.lot_id), useSendingKey('answer', lot.lot_id)];
  /** What is still on its way for the same listing comes to nothing, which is no news any more. */
  const forgetOffers = () => {
    // A key can be missing, and then there is nothing to forget under it.
    for (const key of offerKeys) if (key) setUnderWay(key);
  };
  const { news, send } = useSending<PurchaseResult, BuyNowOutcome>({
    kind: 'purchase',
    lotId: lot.lot_id,
    title: lot.title,
    follow,
    onEnd(found) {
      // 'absent' is a plain string without an `outcome`, so it is ruled out first. Only a success
      // carries on, as the order is stored from it.
      if (found === 'absent' || found.outcome !== 'success') return;
      item.setPurchase({ order: found.order });
      forgetOffers();
    },
    hear(found) {
      // No result at all reads as 'unanswered', while 'absent' reads as 'unknown_error'.
      const missing: BuyNowOutcome = found ? 'unknown_error' : 'unanswered';
      const outcome = typeof found === 'object' ? found.outcome : missing;
      // An accepted offer gets its text but is not passed on as news of a purchase.
      const news = outcome === 'offer_accepted' ? undefined : outcome;
      return { outcome: describePurchase(outcome), news };
    },
    close,
  });

  const buy = async (price: number): Promise<PurchaseResult | undefined> => {
    // What can't be bought any more may be the user's: by a purchase from this page's last visit, say.
    if (!item.showBuyNow || !item.isBuyNowEnabled) return { outcome: 'unknown_error' };
    // Written as a negation so that NaN is refused as well as 0 and negative prices; `price <= 0`
    // would let NaN through.
    if (!(price > 0)) return { outcome: 'invalid_input' };
    const answer = await submit(lot.lot_id, price);
    const { status, order } = answer;
    if (status === 'OK') return { outcome: 'success', order };
    // `undefined` keeps an unanswered request apart from a refused one: the purchase may have gone
    // through.
    if (isUnanswered(answer)) return undefined;
    return { outcome: status === 'PRICE_CHANGED' ? 'price_changed' : 'unknown_error' };
  };
  const buyNow = (price: number) =>
    send({
      before: price,
      submit: () => buy(price),
      ask: (sentPrice) => findPurchase(item.slug, userId, sentPrice),
      isDone: ({ outcome }) => bought.includes(outcome),
    });
  return { buyNow, isBuying: item.isBuying, outcome: news };
}
