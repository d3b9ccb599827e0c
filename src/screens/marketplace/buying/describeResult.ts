import { type Outcome, unknownOutcome } from '../../../auth/session/useOutcome';
import { appI18n } from '../../../i18n/i18n';
import type { BuyNowStep } from './buyNowSteps';
import type { MakeOfferStep } from './makeOfferSteps';
import { getRefusal } from './ResultText';

type Step = BuyNowStep | MakeOfferStep;

const goodNews: Step[] = ['ORDER_SUCCESS', 'OFFER_CREATED'];

/**
 * What became of a purchase or an offer, for whoever doesn't see the window with its last step. The
 * title is the window's, as a key.
 */
export function describeResult(step: Step, title: string): Outcome {
  if (step === 'OUTCOME_UNKNOWN') return unknownOutcome;
  const isGood = goodNews.includes(step);
  return {
    // The seller has declined an offer that was made.
    isDone: isGood || step === 'OFFER_DECLINED',
    title: appI18n.string(title),
    // Without a reason the window only advises to open it again.
    reason: step === 'UNKNOWN_ERROR' ? undefined : getRefusal(step),
    kind: isGood ? 'success' : 'error',
  };
}
