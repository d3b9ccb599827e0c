import { env } from '../../config/env';
import type {
  AccountOffersResponse,
  LotOffersResponse,
  OfferAction,
  OfferActionResult,
} from '../../types/offer';
import { apiClient, withTenant } from '../http/client';
import { load, submit, toPathSegment } from '../http/requests';
import {
  NormalizeAccountOffersResponse,
  NormalizeBuyRequestForItem,
  NormalizeBuyRequestForItemV2,
  NormalizeGetAllOffersForItemByUser,
  NormalizeLotOffersResponse,
  NormalizeMakeOfferForUser,
} from '../normalizers/offers';
import { type Reply, toText } from '../normalizers/reply';

/** Sends a purchase or an offer. Its refusals come in the same form as its successes. */
function submitDeal<T>(
  name: string,
  url: string,
  request: object,
  normalize: (data: Reply) => T,
): Promise<T> {
  return submit(name, () => apiClient.post(url, request, withTenant), normalize, normalize);
}

export function makeOfferForUser(
  lotId: string,
  paymentMethodId: string,
  offerPrice: number | string,
  useBalance: boolean,
  balanceChargeAgreedByUser: number,
) {
  const request = { lotId, paymentMethodId, offerPrice, useBalance, balanceChargeAgreedByUser };
  return submitDeal('makeOfferForUser', env.api.buy.offers, request, NormalizeMakeOfferForUser);
}

/** The older way to buy an item. Its result's `status` tells a purchase from a refusal. */
export function submitBuyRequestForItem(
  lot_ids: string[],
  paymentMethodId: string,
  priceSeen: number,
  useBalance = false,
  balanceChargeAgreedByUser = 0,
  cardToken?: { id?: string } | null,
  coupons?: string[],
) {
  const request = {
    lot_ids,
    paymentMethodId,
    priceSeen,
    useBalance,
    balanceChargeAgreedByUser,
    token: cardToken?.id ?? '',
    platform: 'mobile',
    coupons,
  };
  return submitDeal(
    'submitBuyRequestForItem',
    env.api.buy.buyNow,
    request,
    NormalizeBuyRequestForItem,
  );
}

/** Buys an item. Only the status "OK" means that it is bought. */
export function submitBuyRequestForItemV2(lot_id: string, price: number) {
  const request = { lot_id, price };
  return submitDeal(
    'submitBuyRequestForItemV2',
    env.api.buy.buyNowV2,
    request,
    NormalizeBuyRequestForItemV2,
  );
}

/** The user's own offers on one item. */
export function getBuyerLotOffers(lotId: string) {
  return load(
    'getBuyerLotOffers',
    () => apiClient.get(`${env.api.buy.offers}/${toPathSegment(lotId)}`, withTenant),
    (data) => NormalizeGetAllOffersForItemByUser(data),
  );
}

/** All offers that the user made. */
export function getUserOffers(status?: string, limit?: number): Promise<AccountOffersResponse> {
  return load(
    'getUserOffers',
    () => apiClient.get(env.api.buy.offers, { ...withTenant, params: { status, limit } }),
    (data) => NormalizeAccountOffersResponse(data),
  );
}

/** The offers on one of the user's own listings. */
export function getSellerLotOffers(
  lotId: string,
  limit?: number,
  status?: string,
): Promise<LotOffersResponse> {
  return load(
    'getSellerLotOffers',
    () =>
      apiClient.get(`${env.api.sell.lots}/${toPathSegment(lotId)}/offers`, {
        ...withTenant,
        params: { limit, status },
      }),
    (data) => NormalizeLotOffersResponse(data),
  );
}

type OfferAnswer = [
  lotId: string,
  offerId: string,
  offerAction: OfferAction,
  amount?: number | string,
  message?: string,
];

/** The service's answer, or a failure that carries what the service has to say. */
function answerOffer(
  name: string,
  lots: string,
  [lotId, offerId, offerAction, amount, message]: OfferAnswer,
): Promise<OfferActionResult> {
  return submit<OfferActionResult>(
    name,
    () => {
      const url = `${lots}/${toPathSegment(lotId)}/offers/${toPathSegment(offerId)}`;
      return apiClient.put(url, { amount, message, offerAction }, withTenant);
    },
    (data) => data,
    (refusal) => ({
      counter_offer_id: undefined,
      message: toText(refusal.message),
      status: 'failure',
    }),
  );
}

export function manageSellerLotOffer(...answer: OfferAnswer): Promise<OfferActionResult> {
  return answerOffer('manageSellerLotOffer', env.api.sell.lots, answer);
}

export function manageBuyerLotOffer(...answer: OfferAnswer): Promise<OfferActionResult> {
  return answerOffer('manageBuyerLotOffer', env.api.buy.offers, answer);
}
