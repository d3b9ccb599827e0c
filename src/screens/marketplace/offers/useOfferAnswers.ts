import {
  getSellerLotOffers,
  manageBuyerLotOffer,
  manageSellerLotOffer,
} from '../../../api/orders/offers';
import { orThrow } from '../../../api/queries';
import { useSender } from '../../../auth/session/useSender';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { searchOperations } from '../../../store/connectors/withSearch';
import { useOperations } from '../../../store/hooks';
import type { Offer, OfferAction, OfferStatus } from '../../../types/offer';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { useAction } from '../../../ui/useAction';
import { titleCaseFormat } from '../../../utils/text';
import { findBuyerOffer } from './findBuyerOffer';
import { isOfferNamed } from './offerState';

export interface OfferAnswer {
  isSeller: boolean;
  offer: Offer;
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

const unknownOutcome = appI18n.string(translationKeys.messages.globalMessage.error);

const statusAfter: { [action in OfferAction]: OfferStatus } = {
  ACCEPT: 'ACCEPTED',
  DECLINE: 'DECLINED',
  COUNTER: 'COUNTERED',
};

/** Whether the service has an answer that it didn't confirm. Throws when it doesn't tell. */
async function hasArrived({ isSeller, offer, action }: OfferAnswer): Promise<boolean> {
  const { lotId, offerId } = offer;
  const offers: (Offer | undefined)[] = isSeller
    ? orThrow(await getSellerLotOffers(lotId, undefined, 'all')).offers
    : [(await findBuyerOffer({ lotId, offerId, filter: 'active' })).offer];
  const found = offers.find((one) => one && isOfferNamed(one, offerId));
  const status = found?.offerId === offerId ? found.offerStatus : found && 'COUNTERED';
  return status === statusAfter[action];
}

/**
 * Sends the user's answers to offers, one at a time. Hold it in the page, and load the page's data
 * anew in `onAnswered`: it runs after refused answers, too, as they tell that the offer has changed.
 * Gives no outcome when nobody knows it, or its user has gone.
 */
export function useOfferAnswers(onAnswered: () => void, promptSignIn?: () => void) {
  const { followSender } = useSender(promptSignIn);
  const { getUserAccountBadgeData } = useOperations(searchOperations);
  const { run: answerOffer, isRunning: isAnswering } = useAction(
    async (answer: OfferAnswer): Promise<OfferOutcome | undefined> => {
      const { offer, action, amount } = answer;
      const isSenderHere = followSender();
      const send = answer.isSeller ? manageSellerLotOffer : manageBuyerLotOffer;
      const reply = await send(offer.lotId, offer.offerId, action, amount);
      const isConfirmed = reply.status !== 'failure' || Boolean(reply.counter_offer_id);
      const isDone =
        isConfirmed || (!reply.message && (await hasArrived(answer).catch(() => undefined)));
      if (!isSenderHere(isDone === true)) return undefined;
      onAnswered();
      // The menus announce offers that wait for the user.
      getUserAccountBadgeData();
      if (isDone === undefined) {
        showToast({ type: 'error', text1: unknownOutcome });
        return undefined;
      }
      if (!isDone) return { result: 'FAIL', amount, message: titleCaseFormat(reply.message ?? '') };
      // An answer may be declined at once: where it can't be paid, for one. The offer goes with it.
      const isDeclined = reply.status === 'DECLINED';
      return isDeclined
        ? { result: 'DECLINE', amount: offer.offerPrice }
        : { result: action, amount };
    },
  );
  return { answerOffer, isAnswering };
}

export type OfferAnswers = ReturnType<typeof useOfferAnswers>;
