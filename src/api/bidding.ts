/*
 * Places bids and reads bid histories, maximum bids and the lots a user is bidding on. submitBid
 * handles its own errors, because its result has to say whether the bid was refused or lost on the
 * way. The other calls leave failures to load and save, which resolve to defaults or to a success
 * flag.
 */
import { env } from '../config/env';
import type {
  BiddingLotQuery,
  BidHistory,
  BidRequest,
  BidResult,
  UserLotQuery,
  UserLotResponse,
  WinningOutbidResponse,
} from '../types/bid';
import { apiClient, withTenant } from './http/client';
import { getFailureStatus, logFailure, wasRefused } from './http/failures';
import { load, save, toPathSegment } from './http/requests';
import {
  NormalizeBidHistory,
  NormalizeGetUserSecretMaxBid,
  NormalizeSubmitBidAPIResponse,
  NormalizeUserMaxBidResponse,
} from './normalizers/bids';
import { isRecord } from './normalizers/reply';
import {
  NormalizeUserBiddingAPIResponse,
  NormalizeUserWinningOutbidAPIResponse,
} from './normalizers/userLots';

/** With a status of 500 the house itself says that something went wrong. */
function describeFailure(error: unknown): BidResult['failure'] {
  // Checked first, since a refusal can come without any reply: the client itself turns down a bid
  // when the user's token can't be renewed.
  if (wasRefused(error)) return 'refused';
  // 'lost' covers any other status as well as no reply at all. In those cases the bid may or may
  // not have arrived.
  return getFailureStatus(error) === 500 ? undefined : 'lost';
}

export async function submitBid(request: BidRequest): Promise<BidResult> {
  try {
    const { data } = await apiClient.post<unknown>(env.api.bid.url, request, withTenant);
    const answer = NormalizeSubmitBidAPIResponse(data);
    // A reply that is no record, such as an empty body, says nothing about the bid, so it is
    // marked 'lost' on top of the normalizer's answer.
    return isRecord(data) ? answer : { ...answer, failure: 'lost' };
  } catch (error) {
    logFailure('submitBid', error);
    return { ...NormalizeSubmitBidAPIResponse(), failure: describeFailure(error) };
  }
}

export function getSingleLotBidHistory(lot_id: string, auction_id: string): Promise<BidHistory> {
  return load(
    'getSingleLotBidHistory',
    () => apiClient.post(env.api.bid.history, { lot_id, auction_id }, withTenant),
    (data) => NormalizeBidHistory(data),
  );
}

/** The lots that the user bids on, with the user's own maximum bids. */
export function getBiddingLots(query: BiddingLotQuery): Promise<UserLotResponse> {
  const { queryType, sortType, slug, lotId } = query;
  // Empty strings become undefined, and axios leaves undefined parameters out of the query: a
  // queryType of '' sends no type at all.
  const params = {
    type: queryType || undefined,
    sort: sortType || undefined,
    slug: slug || undefined,
  };
  // lotId isn't sent; it only reaches the normalizer. withTenant is spread into a new object, so
  // the params of one call don't stick to the shared config.
  return load(
    'getBiddingLots',
    () => apiClient.get(env.api.bidding.lots, { ...withTenant, params }),
    (data) => NormalizeUserBiddingAPIResponse(data, lotId),
  );
}

export function getWinningOutbidLots(
  responseType?: UserLotQuery['responseType'],
  queryType?: string,
  sortType?: string,
  auctionType?: string,
  from?: number,
  size?: number,
): Promise<WinningOutbidResponse> {
  const body = { queryType, sortType, responseType, auctionType, from, size };
  // responseType is used twice: the service gets it in the body, and the normalizer gets it again
  // along with the reply.
  return load(
    'getWinningOutbidLots',
    () => apiClient.post(env.api.winningOutbid.lots, body, withTenant),
    (data) => NormalizeUserWinningOutbidAPIResponse(data, responseType),
  );
}

export function getUserMaxBid(lotId: string) {
  return load(
    'getUserMaxBid',
    () => apiClient.get(`${env.api.userData.lotBid}/${toPathSegment(lotId)}`, withTenant),
    (data) => NormalizeUserMaxBidResponse(data),
  );
}

export function getUsersLotSecretBid(lot_id: string) {
  return load(
    'getUsersLotSecretBid',
    () => apiClient.post(env.api.userData.secretBid, { lot_id }, withTenant),
    (data) => NormalizeGetUserSecretMaxBid(data),
  );
}

/** Lets the services send live updates to this identity of the identity pool. */
export function subscribeUserForUpdates(subscriptionId: string): Promise<{ success: boolean }> {
  return save(
    'subscribeUserForUpdates',
    () => apiClient.post(env.api.subscribeToMQTT.url, { subscriptionId }, withTenant),
    200,
  );
}
