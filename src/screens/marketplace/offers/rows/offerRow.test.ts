import type { Offer, OfferStatus, OfferType } from '../../../../types/offer';
import { describeOffer } from './offerRow';

test.each<[OfferType, OfferStatus, seller: string, buyer: string]>([
  ['OPENING_OFFER', 'PENDING', 'They Sent, Expires in ', 'Opening Offer, Expires in '],
  ['COUNTER_BY_BUYER', 'PENDING', 'They Sent, Expires in ', 'You Sent, Expires in '],
  ['COUNTER_BY_SELLER', 'PENDING', 'You Sent, Expires in ', 'They Sent, Expires in '],
  ['OPENING_OFFER', 'ACCEPTED', 'Opening Offer, Accepted ', 'Opening Offer, Accepted '],
  ['COUNTER_BY_BUYER', 'DECLINED', 'They Sent', 'You Sent, Declined '],
  ['COUNTER_BY_SELLER', 'EXPIRED', 'You Sent, Expired ', 'They Sent'],
])('%s, %s: the seller reads "%s", the buyer "%s"', (type, status, seller, buyer) => {
  const createdAt = '2026-12-24T12:00:00Z';
  const offer = { type, status, offerStatus: status, createdAt } as Offer;
  expect([true, false].map((isSeller) => describeOffer(offer, isSeller))).toEqual(
    [seller, buyer].map((text) => ({ text, hasCountdown: status === 'PENDING' })),
  );
});
