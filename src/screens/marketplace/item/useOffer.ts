import { useRef } from 'react';
import { MakeOfferStatus } from '../../../api/enums';
import { useSender } from '../../../auth/session/useSender';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Lot } from '../../../types/lot';
import type { BuyerItemOffer } from '../../../types/offer';
import { useAction } from '../../../ui/useAction';

interface OfferOptions {
  lot?: Lot;
  isAllowed: boolean;
  /** Those that the user has made, once they are loaded. */
  offers?: BuyerItemOffer[];
  askForOffers: () => Promise<BuyerItemOffer[] | undefined>;
  askForListing: () => unknown;
  promptSignIn: () => void;
  submit: FixedPriceItemOperations['submitUserOfferForItem'];
}

/** An offer that was sent, with those that were there before. */
interface SentOffer {
  amount: number;
  earlierIds: string[];
}

const { offerCreated, offerDeclined, unknownError } = MakeOfferStatus;
/** The offer has reached the seller, whatever came of it. */
const isMade: MakeOfferStatus[] = [offerCreated, offerDeclined];

/**
 * Sends offers, one at a time. One without an answer is looked for before another one is sent. Gives
 * nothing when the sender has gone.
 */
export function useOffer(options: OfferOptions) {
  const { lot, isAllowed, offers, askForOffers, askForListing, submit } = options;
  const { followSender } = useSender(options.promptSignIn);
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

  const { run: submitOffer, isRunning: isOffering } = useAction(
    async (
      amount: number,
      cardId: string,
      useBalance: boolean,
      balanceAmount: number,
    ): Promise<MakeOfferStatus | undefined> => {
      const isSenderHere = followSender();
      const fail = () => (isSenderHere(false) ? unknownError : undefined);
      const lost = unanswered.current;
      if (lost) {
        const status = await findOffer(lost);
        if (unanswered.current) return fail();
        if (status && lost.amount === amount) return status;
        if (status === offerCreated) return unknownError;
      }
      if (!lot || !isAllowed) return unknownError;
      const earlier = offers ?? (await askForOffers());
      if (!earlier) return fail();
      const sent = { amount, earlierIds: earlier.map(({ offer_id }) => offer_id) };
      const answer = await submit(lot.lot_id, cardId, String(amount), useBalance, balanceAmount);
      if (!isSenderHere(isMade.includes(answer.status))) return undefined;
      askForListing();
      // What else the user can do after a refusal depends on the offers that are left.
      const found = findOffer(sent);
      if (answer.status === offerCreated) return answer.status;
      const status = await found;
      return answer.status === unknownError ? (status ?? unknownError) : answer.status;
    },
  );

  return { submitOffer, isOffering: isOffering || isLookingForOffer };
}
