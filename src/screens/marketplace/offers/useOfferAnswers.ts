import { type FollowSending, useOutcome } from '../../../auth/session/useOutcome';
import { searchOperations } from '../../../store/connectors/withSearch';
import { useOperations } from '../../../store/hooks';
import { useSending } from '../useSending';
import { describeAnswer } from './answer/answerTexts';
import { findAnswer, type OfferAnswer, type OfferOutcome, sendAnswer } from './offerAnswers';

interface AnswerOptions {
  isSeller: boolean;
  /** Of the listing whose offers the window shows. */
  lotId: string;
  lotTitle?: string;
  /** From a page that goes with the session, and hands over what outlasts it. */
  follow?: FollowSending;
}

/**
 * Sends the user's answers to the offers on a listing, one at a time, and tells what came of them.
 * Hold it in the window of the offers.
 */
export function useOfferAnswers(options: AnswerOptions) {
  const { isSeller, lotId, lotTitle } = options;
  const { follow } = useOutcome();
  const { getUserAccountBadgeData } = useOperations(searchOperations);
  const { isUnderWay, news, forgetNews, send } = useSending<OfferOutcome, OfferOutcome>({
    kind: 'answer',
    lotId,
    title: lotTitle,
    follow: options.follow ?? follow,
    // The menus announce offers that wait for the user.
    onEnd: getUserAccountBadgeData,
    hear(found) {
      const missing: OfferOutcome = { result: found ? 'FAIL' : 'UNKNOWN' };
      const news = typeof found === 'object' ? found : missing;
      return { outcome: describeAnswer(news), news };
    },
  });
  const answerOffer = (answer: OfferAnswer) =>
    send({
      what: [answer.offer.offerId, answer.action, answer.amount].join(' '),
      before: answer,
      submit: () => sendAnswer(isSeller, answer),
      ask: (sent) => findAnswer(isSeller, sent).catch(() => undefined),
      isDone: ({ result }) => result === answer.action,
    });
  return { answerOffer, isAnswering: isUnderWay, outcome: news, forgetOutcome: forgetNews };
}

export type OfferAnswers = ReturnType<typeof useOfferAnswers>;
