/*
 * Hands out generated lots to the buyer and the seller so that each has something in many states.
 * All picks come from one shrinking pool, so a lot taken for one purpose is not taken for another,
 * and the order of the picks decides who gets which. Winners, sellers and paid invoices are
 * written into the lots themselves, while bids and watched ids are returned for others to replay.
 */
import { isListing, type Lot } from '../../core/lot';
import { people } from '../../core/people';
import { buyerMaximumOf, isShowpiece, rivalMaximumOf } from './showpieces';

export interface EarlierBid {
  lotId: string;
  personId: string;
  maximum: number;
  leads: boolean;
}

export interface Involvement {
  bids: EarlierBid[];
  /** Lot ids by person. */
  watched: Record<string, string[]>;
}

/** Gives the buyer and the seller a past: lots bid on, won, watched and consigned in every state. */
export function involvePeople(lots: Lot[], now: number): Involvement {
  const buyer = people.buyer.id;
  const seller = people.seller.id;
  // Lots without a price count as 0, which lets previews and lots without bids in.
  const free = lots.filter((lot) => !isShowpiece(lot) && (lot.current_price ?? 0) < 6_000);

  /** Every so many of the lots that fit, so that they are spread over the auctions. */
  const take = (count: number, fits: (lot: Lot) => boolean): Lot[] => {
    const fitting = free.filter(fits);
    // With 23 fitting lots and a count of 5 every fourth is taken: 0, 4, 8, 12 and 16. When fewer
    // fit than asked for, all of them are taken.
    const apart = Math.max(1, Math.floor(fitting.length / count));
    const taken = fitting.filter((_, index) => index % apart === 0).slice(0, count);
    for (const lot of taken) free.splice(free.indexOf(lot), 1);
    return taken;
  };
  const isAuction = (lot: Lot) => !isListing(lot);
  const is =
    (status: Lot['status'], bids = 0) =>
    (lot: Lot) =>
      isAuction(lot) && lot.status === status && (lot.number_of_bids ?? 0) >= bids;
  // Lots that end within hours would soon change what a demo or a test counts on.
  const runsOn = (lot: Lot) =>
    is('Live', 3)(lot) && Date.parse(lot.end_timestamp ?? '') > now + 36 * 3_600_000;

  const bids: EarlierBid[] = [];
  const bid = (lot: Lot, leads: boolean) => {
    const price = lot.current_price ?? 0;
    // At a price of 105 a leading maximum is 130 and a beaten one 94.
    const maximum = leads ? price + 25 : Math.max(1, Math.floor(price * 0.9));
    bids.push({ lotId: lot.lot_id, personId: buyer, maximum, leads });
  };
  for (const lot of take(5, runsOn)) bid(lot, true);
  for (const lot of take(4, runsOn)) bid(lot, false);
  for (const [index, lot] of take(2, is('Extended_Bidding')).entries()) bid(lot, index === 0);
  for (const lot of take(4, is('Completed_Sold', 2))) bid(lot, false);
  for (const lot of lots) {
    const maximum = buyerMaximumOf(lot);
    if (maximum === undefined) continue;
    // Here the lead is not chosen but follows from the two set maximums; a tie leaves the rival in
    // front.
    const leads = maximum > (rivalMaximumOf(lot) ?? 0);
    bids.push({ lotId: lot.lot_id, personId: buyer, maximum, leads });
  }
  // The list is complete before the loop sets any winner, so the 16 taken lots do not turn up
  // again among those already won.
  for (const lot of [
    ...take(16, is('Completed_Sold', 2)),
    ...lots.filter(wonBy(buyer)).filter(isAuction),
  ]) {
    lot.winner_id = buyer;
    bid(lot, true);
  }
  // Listings are bought without bidding, so no bid is recorded.
  for (const lot of take(4, (one) => !isAuction(one) && one.status === 'Completed_Sold')) {
    lot.winner_id = buyer;
  }

  const consigned = [
    ...take(2, is('Preview')),
    ...take(2, (lot) => is('Live')(lot) && !lot.number_of_bids),
    ...take(4, runsOn),
    ...take(1, is('Extended_Bidding')),
    ...take(6, is('Completed_Sold')),
    ...take(3, is('Completed_Unsold')),
    ...take(3, (lot) => !isAuction(lot) && lot.status === 'Completed_Sold'),
    ...take(8, (lot) => !isAuction(lot) && lot.status === 'Live' && lot.allow_offers === true),
    ...take(2, (lot) => !isAuction(lot) && lot.status === 'Live' && !lot.allow_offers),
  ];
  // Parity runs over the whole list. If every pick is filled, the sold auction lots sit at 9 to
  // 14, and 10, 12 and 14 are paid.
  for (const [index, lot] of consigned.entries()) {
    lot.seller_id = seller;
    if (lot.status === 'Completed_Sold' && index % 2 === 0) lot.invoice_status = 'Paid';
  }

  // The first three bids come from the lots the buyer leads, provided enough were found.
  const watched = [
    ...bids.slice(0, 3).map(({ lotId }) => lotId),
    ...take(6, runsOn).map((lot) => lot.lot_id),
    ...take(2, is('Preview')).map((lot) => lot.lot_id),
    ...take(2, is('Completed_Sold')).map((lot) => lot.lot_id),
    ...take(4, (lot) => !isAuction(lot) && lot.status === 'Live').map((lot) => lot.lot_id),
  ];
  return { bids, watched: { [buyer]: watched } };
}

function wonBy(personId: string): (lot: Lot) => boolean {
  return (lot) => lot.winner_id === personId;
}
