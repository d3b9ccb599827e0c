import { useAfterGap } from '../../../frame/useAfterGap';
import { useAskRepeatedly } from '../../../frame/useAskRepeatedly';
import { usePaymentEnds } from '../../paying/paymentEnds';

const ASK_EVERY_MS = 15_000;

/**
 * While an offer is open, the other side can answer at any moment, and no live message tells. What
 * the user has sent counts as soon as its outcome is known, whichever page has sent it. Keep `reload`
 * stable.
 */
export function useWaitForAnswers(isWaiting: boolean, reload: () => unknown): void {
  useAskRepeatedly(isWaiting, reload, ASK_EVERY_MS);
  usePaymentEnds(reload);
}

/** The same for a window of offers, which loads them by itself, as its page does. */
export function useOfferNews(isWaiting: boolean, reload: () => unknown): void {
  useWaitForAnswers(isWaiting, reload);
  useAfterGap(() => {
    if (isWaiting) reload();
  });
}
