import type { House } from '../../core/house';
import { people } from '../../core/people';
import { cents } from '../money';
import { lastMove, lastPriceOf, type Offer, turnOf } from './offer';
import type { Answer, OfferBook } from './offerBook';

const LOOKS_EVERY = 1000;
const THINKS_FOR = 10_000;

/** What the sellers say to a share of what they ask, from the best one down. They ignore all others. */
const ANSWERS: [from: number, answer: Answer][] = [
  [0.9, 'ACCEPT'],
  [0.6, 'COUNTER'],
  [0.4, 'DECLINE'],
];

/**
 * The sellers of the marketplace whom nobody plays. They think for a while before they answer, and
 * leave alone what was offered before the house opened.
 */
export function playSellers(house: House, offers: OfferBook): void {
  const { clock, http, lots } = house;
  let openedAt = clock.now();
  const waits = (offer: Offer) => {
    const { at } = lastMove(offer);
    return (
      offer.status === 'PENDING' &&
      turnOf(offer) === 'seller' &&
      lots.byId(offer.lotId)?.seller_id !== people.seller.id &&
      at >= openedAt &&
      at <= clock.now() - THINKS_FOR
    );
  };
  const answerAll = () => {
    if (!house.areOthersActive()) return;
    for (const offer of offers.all(waits)) {
      // An answer to one offer may have sold the listing.
      if (!waits(offer)) continue;
      const asked = lastPriceOf(offer, 'seller') ?? lots.byId(offer.lotId)?.current_price ?? 0;
      const offered = lastMove(offer).price;
      const answer = ANSWERS.find(([from]) => offered >= asked * from)?.[1];
      // Half way between the two, so that they come to an agreement.
      if (answer) offers.answer(offer, 'seller', answer, cents((offered + asked) / 2));
    }
  };

  house.onReset(() => {
    openedAt = clock.now();
  });
  clock.onMoved(answerAll);
  const timer = setInterval(answerAll, LOOKS_EVERY).unref();
  http.addHook('onClose', async () => clearInterval(timer));
}
