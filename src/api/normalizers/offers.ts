import { appI18n, translationKeys } from '../../i18n/i18n';
import type { AccountOffersResponse, BuyerItemOffer, LotOffersResponse } from '../../types/offer';
import { MakeOfferStatus } from '../enums';
import { asFailed } from '../http/failures';
import { isRecord, type Reply, toKnownAmount, toRecords } from './reply';

/** The tax number as a word of its own, or as part of a code such as "missing_verified_tin". */
const TAX_NUMBER = /(^|[^a-z])tin([^a-z]|$)/;

export interface MakeOfferResult {
  status: MakeOfferStatus;
  offer_id: string;
  message: string;
}

function getOfferStatus(status: unknown, message: string): MakeOfferStatus {
  if (message === 'payment error') return MakeOfferStatus.paymentDeclined;
  if (status === 'DECLINED') return MakeOfferStatus.offerDeclined;
  if (status === 'PENDING') return MakeOfferStatus.offerCreated;
  if (TAX_NUMBER.test(message)) return MakeOfferStatus.unverifiedTIN;
  return MakeOfferStatus.unknownError;
}

/** What became of an offer. Refusals come in the same form as successes. */
export function NormalizeMakeOfferForUser(data?: unknown): MakeOfferResult {
  const reply = isRecord(data) ? data : {};
  const message = typeof reply.message === 'string' ? reply.message : '';
  const status = getOfferStatus(reply.status, message);
  return {
    status,
    offer_id: (reply.offer_id as string | undefined) || '',
    message:
      status === MakeOfferStatus.unverifiedTIN
        ? appI18n.string(translationKeys.checkout.errorFields.noTin)
        : message,
  };
}

/** The offer with its prices, as far as they are known. */
function toOffer(offer: Reply): Reply {
  return {
    ...offer,
    offerPrice: toKnownAmount(offer.offerPrice),
    lotPrice: toKnownAmount(offer.lotPrice),
    offerProceeds: toKnownAmount(offer.offerProceeds),
    counterOffers: toRecords(offer.counterOffers)?.map(toOffer),
  };
}

/** The reply with its offers, or nothing when they can't be read. */
function readOffers(data: unknown): Reply | undefined {
  if (!isRecord(data)) return undefined;
  const offers = toRecords(data.offers)?.map(toOffer);
  return offers && { ...data, offers };
}

export function NormalizeAccountOffersResponse(data?: unknown): AccountOffersResponse {
  const reply = readOffers(data);
  if (reply) {
    const totalOutstandingBalance = toKnownAmount(reply.totalOutstandingBalance);
    return { ...reply, totalOutstandingBalance } as AccountOffersResponse;
  }
  return {
    statusCode: 0,
    offers: [],
    totalOutstandingBalance: 0,
    totalAcceptedBalance: 0,
    total: 0,
    lastEvaluatedKey: '',
  };
}

export function NormalizeLotOffersResponse(data?: unknown): LotOffersResponse {
  const reply = readOffers(data) as LotOffersResponse | undefined;
  return reply ?? asFailed({ offers: [], total: 0, lastItem: '' });
}

export function NormalizeGetAllOffersForItemByUser(data?: unknown): {
  statusCode: number;
  offers?: BuyerItemOffer[];
} {
  return Array.isArray(data) ? { statusCode: 200, offers: data } : { statusCode: 400 };
}

/** Refusals come in the same form as purchases: the `status` tells them apart. */
export function NormalizeBuyRequestForItem(data?: unknown): {
  statusCode: number;
  status?: unknown;
} {
  if (!isRecord(data) || !data.status) return { statusCode: 400 };
  return { statusCode: 200, status: data.status };
}

export interface BuyNowResult {
  statusCode: number;
  /** "OK" only when the item is bought, "error" without a readable answer. */
  status?: string;
  /** The new order's number. */
  order?: string;
}

export function NormalizeBuyRequestForItemV2(data?: unknown): BuyNowResult {
  if (!isRecord(data) || !isRecord(data.body)) return { statusCode: 400, status: 'error' };
  const { reason = 'error', order } = data.body as { reason?: string; order?: string };
  return { status: reason, statusCode: data.statusCode as number, order };
}
