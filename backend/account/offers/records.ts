/*
 * Turns offers into the plain objects that replies carry: a summary of an offer as a whole, or one
 * row for each of its moves. Moves run from oldest to newest, so the last holds the terms that
 * stand, and those before it have been countered. A summary also works without its lot: it keeps
 * the offer's own fields and has no images.
 */
import type { Lot } from '../../core/lot';
import { proceedsOf } from '../money';
import { isoTime } from '../replies';
import { endOf, lastMove, type Offer } from './offer';

/** What both lists of offers have in common. Rows read `status` and `type`, cards the longer names. */
export function offerRecord(offer: Offer, lot: Lot | undefined, remaining: number, origin: string) {
  const { id, price, type, at } = lastMove(offer);
  // The agreed price takes the place of the lot's current one once the offer is accepted.
  const isSold = offer.status === 'ACCEPTED';
  return {
    offerId: id,
    lotId: offer.lotId,
    lotMetaSlug: lot?.meta_slug,
    lotTitle: lot?.title ?? lot?.meta_title,
    lotPrice: isSold ? price : lot?.current_price,
    offerPrice: price,
    offerProceeds: proceedsOf(price),
    offerStatus: offer.status,
    status: offer.status,
    offerType: type,
    type,
    createdAt: isoTime(at),
    endedAt: isoTime(endOf(offer)),
    numberOfWatchers: lot?.number_of_watchers,
    numberOfBuyerOffersRemaining: remaining,
    lotImages: lot ? imagesOf(lot, origin) : [],
    counterOffers: offer.moves.slice(0, -1).map((move) => ({
      offerId: move.id,
      offerPrice: move.price,
      type: move.type,
      createdAt: isoTime(move.at),
    })),
  };
}

function imagesOf(lot: Lot, origin: string) {
  if (lot.external_images) return lot.external_images;
  return lot.images.map((name) => {
    const address = `${origin}/public/Lots/${lot.lot_id}/${name}`;
    return { small: `${address}@1x`, medium: `${address}@2x`, large: `${address}@3x` };
  });
}

/** Every price that the buyer has named or been named for one listing, newest first. */
export function itemOffers(offer: Offer) {
  return offer.moves
    .map(({ id, price, type, at }, index) => {
      // A move ends when the next one is made. With moves at 1, 2 and 3 o'clock, the first ended
      // at 2, and only the third takes the offer's own status and end.
      const isLast = index === offer.moves.length - 1;
      return {
        offer_id: id,
        lot_id: offer.lotId,
        offer_price: price,
        status: isLast ? offer.status : 'COUNTERED',
        type,
        created_at: isoTime(at),
        ended_at: isoTime(isLast ? endOf(offer) : offer.moves[index + 1]?.at),
      };
    })
    .reverse();
}
