import {
  getSellerLotOffers,
  manageBuyerLotOffer,
  manageSellerLotOffer,
} from '../../../api/orders/offers';
import { orThrow } from '../../../api/queries';
import {
  type FollowSending,
  isNeverShown,
  unknownOutcome,
  useOutcome,
} from '../../../auth/session/useOutcome';
import { searchOperations } from '../../../store/connectors/withSearch';
import { useOperations } from '../../../store/hooks';
import type { Offer, OfferAction, OfferActionResult, OfferStatus } from '../../../types/offer';
import { useAction } from '../../../ui/useAction';
import { titleCaseFormat } from '../../../utils/text';
import { notePaymentEnd } from '../../paying/paymentEnds';
import { describeAnswer } from './answer/answerTexts';
import { findBuyerOffer } from './findBuyerOffer';
import { isOfferNamed } from './offerState';

export interface OfferAnswer {
  isSeller: boolean;
  offer: Offer;
  lotTitle?: string;
  action: OfferAction;
  /** The price that is accepted or declined, if it is known, or the one named in its place. */
  amount?: number;
}

/** What came of an answer. */
export interface OfferOutcome {
  result: OfferAction | 'FAIL';
  amount?: number;
  /** Why the service refused it. */
  message?: string;
}

const statusAfter: { [action in OfferAction]: OfferStatus } = {
  ACCEPT: 'ACCEPTED',
  DECLINE: 'DECLINED',
  COUNTER: 'COUNTERED',
};

type Result = OfferOutcome['result'];

/** Asks the service what came of an answer that it didn't confirm. Throws when it doesn't tell. */
async function lookUp({ isSeller, offer, action }: OfferAnswer): Promise<Result> {
  const { lotId, offerId } = offer;
  const offers: (Offer | undefined)[] = isSeller
    ? orThrow(await getSellerLotOffers(lotId, undefined, 'all')).offers
    : [(await findBuyerOffer({ lotId, offerId, filter: 'active' })).offer];
  const found = offers.find((one) => one && isOfferNamed(one, offerId));
  const status = found?.offerId === offerId ? found.offerStatus : found && 'COUNTERED';
  if (status === statusAfter[action]) return action;
  return status === 'DECLINED' ? 'DECLINE' : 'FAIL';
}

/** What came of an answer, if anybody can tell. */
async function findResult(
  answer: OfferAnswer,
  { status, counter_offer_id, message }: OfferActionResult,
): Promise<Result | undefined> {
  if (status === 'failure' && !counter_offer_id) {
    return message ? 'FAIL' : lookUp(answer).catch(() => undefined);
  }
  // An answer may be declined at once: where it can't be paid, for one. The offer goes with it.
  return status === 'DECLINED' ? 'DECLINE' : answer.action;
}

/**
 * Sends the user's answers to offers, one at a time, and tells what came of them. Hold it in the page,
 * and load the page's data anew in `onAnswered`: it runs after refused answers, too, as they tell that
 * the offer has changed. A page that goes with the session hands over what follows its sendings.
 * Gives no outcome when nobody knows it.
 */
export function useOfferAnswers(onAnswered: () => void, followAnswer?: FollowSending) {
  const { follow } = useOutcome();
  const { getUserAccountBadgeData } = useOperations(searchOperations);
  const { run: answerOffer, isRunning: isAnswering } = useAction(
    async (
      answer: OfferAnswer,
      isWindowShown: () => boolean,
    ): Promise<OfferOutcome | undefined> => {
      const { offer, action, amount } = answer;
      const { isSenderHere, tell } = (followAnswer ?? follow)(answer.lotTitle);
      const send = answer.isSeller ? manageSellerLotOffer : manageBuyerLotOffer;
      const reply = await send(offer.lotId, offer.offerId, action, amount);
      const result = await findResult(answer, reply);
      if (isSenderHere()) {
        onAnswered();
        // The menus announce offers that wait for the user.
        getUserAccountBadgeData();
        // Whoever buys by an offer pays at once.
        notePaymentEnd();
      }
      if (!result) {
        tell(unknownOutcome, isNeverShown);
        return undefined;
      }
      const outcome: OfferOutcome = {
        result,
        amount: result === 'DECLINE' ? offer.offerPrice : amount,
        message: titleCaseFormat(reply.message ?? ''),
      };
      tell(describeAnswer(outcome, action), isWindowShown);
      return outcome;
    },
  );
  return { answerOffer, isAnswering };
}

export type OfferAnswers = ReturnType<typeof useOfferAnswers>;
