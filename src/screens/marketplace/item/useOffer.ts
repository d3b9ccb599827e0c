import { useRef } from 'react';
import { MakeOfferStatus } from '../../../api/enums';
import type { FollowSending } from '../../../auth/session/useOutcome';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Lot } from '../../../types/lot';
import type { BuyerItemOffer } from '../../../types/offer';
import { useAction } from '../../../ui/useAction';
import { describeResult } from '../buying/describeResult';
import { getStepAfterOffer, makeOfferTexts, type OfferResult } from '../buying/makeOfferSteps';
import type { MakeOfferOptions } from '../buying/useMakeOffer';

interface OfferOptions {
  lot?: Lot;
  isAllowed: boolean;
  /** Those that the user has made, once they are loaded. */
  offers?: BuyerItemOffer[];
  askForOffers: () => Promise<BuyerItemOffer[] | undefined>;
  askForListing: () => unknown;
  follow: FollowSending;
  submit: FixedPriceItemOperations['submitUserOfferForItem'];
}

/** An offer that was sent, with those that were there before. */
interface SentOffer {
  amount: number;
  earlierIds: string[];
}

const { offerCreated, offerDeclined, unknownError } = MakeOfferStatus;

/**
 * Sends offers, one at a time, and tells what became of them. One without an answer is looked for
 * before another one is sent.
 */
export function useOffer(options: OfferOptions) {
  const { lot, isAllowed, offers, askForOffers, askForListing, follow, submit } = options;
  const unanswered = useRef<SentOffer>(undefined);

  /** Asks the house what has become of an offer; nothing if it hasn't arrived. */
  const { run: findOffer, isRunning: isLookingForOffer } = useAction(
    async (sent: SentOffer): Promise<MakeOfferStatus | undefined> => {
      const known = await askForOffers();
      unanswered.current = known ? undefined : sent;
      const arrived = known?.find(
        ({ offer_id, offer_price }) =>
          !sent.earlierIds.includes(offer_id) && Number(offer_price) === sent.amount,
      );
      return arrived && (arrived.status === 'DECLINED' ? offerDeclined : offerCreated);
    },
  );

  const send = async (
    isSenderHere: () => boolean,
    amount: number,
    ...payment: [cardId: string, useBalance: boolean, balanceAmount: number]
  ): Promise<OfferResult> => {
    const lost = unanswered.current;
    if (lost) {
      const status = await findOffer(lost);
      if (unanswered.current) return 'unanswered';
      if (status && lost.amount === amount) return status;
      if (status === offerCreated) return unknownError;
    }
    if (!lot || !isAllowed) return unknownError;
    const earlier = offers ?? (await askForOffers());
    if (!earlier) return unknownError;
    const sent = { amount, earlierIds: earlier.map(({ offer_id }) => offer_id) };
    const [cardId, ...balance] = payment;
    const { status, message } = await submit(lot.lot_id, cardId, String(amount), ...balance);
    // A service that refuses an offer says why.
    const isLost = status === unknownError && !message;
    if (!isSenderHere()) return isLost ? 'unanswered' : status;
    askForListing();
    // What else the user can do after a refusal depends on the offers that are left.
    const found = findOffer(sent);
    if (status === offerCreated) return status;
    const arrived = await found;
    if (!isLost) return status;
    return arrived ?? (unanswered.current ? 'unanswered' : unknownError);
  };

  const { run: submitOffer, isRunning: isOffering } = useAction<
    Parameters<MakeOfferOptions['submitOffer']>,
    OfferResult
  >(async (amount, cardId, useBalance, balanceAmount, isWindowShown) => {
    const { isSenderHere, tell } = follow(lot?.title);
    const result = await send(isSenderHere, amount, cardId, useBalance, balanceAmount);
    const step = getStepAfterOffer(result);
    tell(describeResult(step, makeOfferTexts[step].title), isWindowShown);
    return result;
  });

  return { submitOffer, isOffering: isOffering || isLookingForOffer };
}
