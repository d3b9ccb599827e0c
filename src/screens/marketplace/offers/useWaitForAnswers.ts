import { useAskRepeatedly } from '../../../frame/useAskRepeatedly';

const ASK_EVERY_MS = 15_000;

/** While an offer is open, the other side can answer at any moment, and no live message tells. */
export function useWaitForAnswers(hasOpenOffer: boolean, reload: () => unknown): void {
  useAskRepeatedly(hasOpenOffer, reload, ASK_EVERY_MS);
}
