/*
 * Sends an offer and finds out what became of it, even if the answer got lost. What was offered
 * and which offers existed before are noted first, so that findOffer can later recognise the new
 * one in the user's list. Whatever is found ends in the same form, AnsweredOffer, from which the
 * offer is added to the list and the message chosen.
 */
import { MakeOfferStatus } from '../../../api/enums';
import { isUnanswered } from '../../../api/http/failures';
import type { MakeOfferResult } from '../../../api/normalizers/offers';
import type { Found } from '../../../auth/session/sendings';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { getServiceTime } from '../../../platform/clock';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { BuyerItemOffer, OfferStatus } from '../../../types/offer';
import { formatPrice } from '../../../utils/money/offerAmount';
import { describeResult } from '../buying/describeResult';
import { getStepAfterOffer, makeOfferTexts, type OfferResult } from '../buying/makeOfferSteps';
import type { MakeOfferOptions } from '../buying/useMakeOffer';
import { useSending } from '../useSending';
import { findPurchase } from './findPurchase';
import { loadOffers } from './useBuyerOffers';
import type { Deal } from './useItem';

/** An offer that was sent, with those that were there before. */
interface SentOffer {
  amount: number;
  /**
   * Needed to tell two offers of the same amount apart: if o1 at 60 was there before, just another
   * id at 60 can be the one sent.
   */
  earlierIds: string[];
}

interface AnsweredOffer {
  amount: number;
  status: MakeOfferStatus;
  /** As it stands among the user's offers, if it was made. */
  made?: BuyerItemOffer;
}

const { offerCreated, offerDeclined, unknownError } = MakeOfferStatus;

/**
 * Any status that isn't listed here means that no offer was made.
 */
const statusOfMade: { [status in MakeOfferStatus]?: OfferStatus } = {
  [offerCreated]: 'PENDING',
  [offerDeclined]: 'DECLINED',
};

/** The offer as the house will list it; nothing if it has refused it. */
function toMadeOffer(lot_id: string, offer_price: number, answer: MakeOfferResult) {
  const { offer_id } = answer;
  const status = statusOfMade[answer.status];
  const created_at = new Date(getServiceTime()).toISOString();
  const type = 'OPENING_OFFER' as const;
  return status && { offer_id, lot_id, offer_price, status, type, created_at };
}

/** Sends offers, one at a time, and tells what became of them. */
export function useOffer(
  { lot, item, userId, follow, close }: Deal,
  submit: FixedPriceItemOperations['submitUserOfferForItem'],
) {
  const { isUnderWay, news, forgetNews, send } = useSending<AnsweredOffer, OfferResult>({
    kind: 'offer',
    lotId: lot.lot_id,
    title: lot.title,
    follow,
    // Shows the new offer without waiting for the list to be loaded again.
    onEnd(found) {
      if (typeof found === 'object' && found.made) item.addOffer(found.made);
    },
    hear(found, isOwn) {
      // Without any finding the offer's fate is open; "absent" means that it surely didn't arrive,
      // and is told as an error.
      const missing = found ? unknownError : 'unanswered';
      const result = typeof found === 'object' ? found.status : missing;
      const step = getStepAfterOffer(result);
      const outcome = describeResult(step, makeOfferTexts[step].title);
      // The step is passed on as news if the sending is this window's own, or if there is no offer
      // to name. Otherwise the message names the amount.
      if (isOwn || typeof found !== 'object') return { outcome, news: result };
      // Nobody may take it for the one that they wanted to make in its place.
      const text = appI18n.string(translationKeys.fixedPrice.checkout.yourOffer);
      return { outcome: { ...outcome, reason: `${text}: ${formatPrice(found.amount)}` } };
    },
    close,
  });

  /** Asks the house what has become of an offer. It takes none for what others have bought. */
  const findOffer = async ({ amount, earlierIds }: SentOffer): Promise<Found<AnsweredOffer>> => {
    const offers = await loadOffers(lot.lot_id).catch(() => undefined);
    // The price is turned into a number before it is compared, as it may not come as one.
    const arrived = offers?.find(
      ({ offer_id, offer_price }) =>
        !earlierIds.includes(offer_id) && Number(offer_price) === amount,
    );
    if (arrived) {
      const status = arrived.status === 'DECLINED' ? offerDeclined : offerCreated;
      return { amount, status, made: arrived };
    }
    // Asked just if the list was loaded and the offer isn't in it. A sale to somebody else settles
    // that it was refused.
    const sale = offers && (await findPurchase(item.slug, userId));
    const isSoldToOther = typeof sale === 'object' && sale.outcome === 'already_sold';
    // If the list couldn't be loaded the result stays undefined, so that an offer which may have
    // arrived isn't declared absent.
    return isSoldToOther ? { amount, status: unknownError } : offers && 'absent';
  };

  const submitOffer: MakeOfferOptions['submitOffer'] = (amount, cardId, ...balance) => {
    const { offers = [], showMakeOffer, isMakeOfferEnabled } = item;
    send({
      what: String(amount),
      before: { amount, earlierIds: offers.map(({ offer_id }) => offer_id) },
      async submit() {
        // Ends the sending without asking the house. There is no made offer in the result, so it
        // doesn't count as done.
        if (!showMakeOffer || !isMakeOfferEnabled) return { amount, status: unknownError };
        const answer = await submit(lot.lot_id, cardId, String(amount), ...balance);
        // Undefined leaves the outcome open, for findOffer to settle; a plain refusal has a status
        // and goes on below.
        if (isUnanswered(answer)) return undefined;
        const made = toMadeOffer(lot.lot_id, amount, answer);
        return { amount, status: answer.status, made };
      },
      ask: findOffer,
      isDone: ({ made }) => made !== undefined,
    });
  };
  return { submitOffer, isSending: isUnderWay, result: news, forgetResult: forgetNews };
}
