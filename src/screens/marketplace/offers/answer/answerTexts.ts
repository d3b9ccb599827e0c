import { type Outcome, unknownOutcome } from '../../../../auth/session/useOutcome';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OfferAction } from '../../../../types/offer';
import { formatPrice } from '../../../../utils/money/offerAmount';
import type { OfferOutcome } from '../offerAnswers';

const { counteroffer, Account } = translationKeys;
const text = (key: string) => appI18n.string(key);

const titles: { [action in OfferAction]: string } = {
  ACCEPT: counteroffer.accepted,
  DECLINE: counteroffer.declined,
  COUNTER: counteroffer.counteroffer,
};

/** "$600 Accepted", or why nothing came of an answer, if the service has said so. */
export function getAnswerHeading({ result, amount, message }: OfferOutcome): string | undefined {
  if (result === 'FAIL' || result === 'UNKNOWN') return message;
  const price = amount === undefined ? '' : `${formatPrice(amount)} `;
  return price + text(titles[result]);
}

/** What came of an answer, for whoever doesn't see its window. */
export function describeAnswer(outcome: OfferOutcome): Outcome {
  if (outcome.result === 'UNKNOWN') return unknownOutcome;
  const heading = getAnswerHeading(outcome);
  if (outcome.result === 'FAIL') {
    return { isDone: false, title: text(Account.userOffer.failedOffer), reason: heading };
  }
  // Where it can't be paid, an accepted price is declined.
  const isWanted = outcome.result === outcome.action;
  return { isDone: true, title: heading ?? '', kind: isWanted ? 'success' : 'error' };
}
