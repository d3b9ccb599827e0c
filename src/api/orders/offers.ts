import { env } from '../../config/env';
import type {
  AccountOffersResponse,
  LotOffersResponse,
  OfferAction,
  OfferActionResult,
} from '../../types/offer';
import { apiClient, withTenant } from '../http/client';
import { asFailed, getRefusalBody, logFailure, wasRefused } from '../http/failures';
import { load, toPathSegment } from '../http/requests';
import {
  NormalizeAccountOffersResponse,
  NormalizeBuyRequestForItem,
  NormalizeBuyRequestForItemV2,
  NormalizeGetAllOffersForItemByUser,
  NormalizeLotOffersResponse,
  NormalizeMakeOfferForUser,
} from '../normalizers/offers';
import { isRecord } from '../normalizers/reply';

/**
 * Sends a purchase or an offer. A refusal's body is an answer like any other. Without an answer it
 * may have been carried out all the same: `toOutcome` tells.
 */
async function submit<T>(
  name: string,
  url: string,
  request: object,
  normalize: (data?: unknown) => T,
): Promise<T> {
  try {
    const { data } = await apiClient.post<unknown>(url, request, withTenant);
    const answer = normalize(data);
    return isRecord(data) ? answer : asFailed(answer);
  } catch (error) {
    logFailure(name, error);
    const answer = normalize(getRefusalBody(error));
    return wasRefused(error) ? answer : asFailed(answer);
  }
}

export function makeOfferForUser(
  lotId: string,
  paymentMethodId: string,
  offerPrice: number | string,
  useBalance: boolean,
  balanceChargeAgreedByUser: number,
) {
  const request = { lotId, paymentMethodId, offerPrice, useBalance, balanceChargeAgreedByUser };
  return submit('makeOfferForUser', env.api.buy.offers, request, NormalizeMakeOfferForUser);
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
  return submit('submitBuyRequestForItem', env.api.buy.buyNow, request, NormalizeBuyRequestForItem);
}

/** Buys an item. Only the status "OK" means that it is bought. */
export function submitBuyRequestForItemV2(lot_id: string, price: number) {
  const request = { lot_id, price };
  return submit(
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

/**
 * The service's answer, or a failure that carries what the service has to say. As above, what has no
 * answer may have been carried out.
 */
async function answerOffer(
  name: string,
  lots: string,
  [lotId, offerId, offerAction, amount, text]: OfferAnswer,
): Promise<OfferActionResult> {
  try {
    const url = `${lots}/${toPathSegment(lotId)}/offers/${toPathSegment(offerId)}`;
    const body = { amount, message: text, offerAction };
    const { data } = await apiClient.put<unknown>(url, body, withTenant);
    if (isRecord(data)) return data;
    throw new Error('The answer is empty');
  } catch (error) {
    logFailure(name, error);
    const body = getRefusalBody(error);
    const message = isRecord(body) && typeof body.message === 'string' ? body.message : undefined;
    const answer: OfferActionResult = { counter_offer_id: undefined, message, status: 'failure' };
    return wasRefused(error) ? answer : asFailed(answer);
  }
}

export function manageSellerLotOffer(...answer: OfferAnswer): Promise<OfferActionResult> {
  return answerOffer('manageSellerLotOffer', env.api.sell.lots, answer);
}

export function manageBuyerLotOffer(...answer: OfferAnswer): Promise<OfferActionResult> {
  return answerOffer('manageBuyerLotOffer', env.api.buy.offers, answer);
}
