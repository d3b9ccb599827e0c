/*
 * Reads the lots tied to a user: those being won or lost, bid on or watched, and the user's
 * bidding power. Two of the normalizers take a `responseType`: with 'Id' the lists hold ids and
 * are read by getIdBody and toLotIds, otherwise they hold whole lots and go through the readers in
 * lots.ts. Unreadable input ends in a status of 400 with an empty body of the usual form.
 */
import type { BiddingPower } from '../../types/account';
import type { LotIdList, UserLotResponse, WinningOutbidResponse } from '../../types/bid';
import { readLotReply, toLotHolder, toLots } from './lots';
import { isRecord, type Reply, toKnownAmount } from './reply';

/** Ids come in the list in which whole lots come otherwise. */
function toLotIds(list: unknown): LotIdList | undefined {
  // Missing `lots` are accepted and leave `lotIds` without a list; a value that is there but is no
  // array makes the whole list unreadable.
  if (!isRecord(list) || (list.lots != null && !Array.isArray(list.lots))) return undefined;
  return { lotIds: list.lots as string[] | undefined, total: list.total as number | undefined };
}

/** The body of a reply with lot ids. A reply that reports a failure has none. */
function getIdBody(data: unknown): Reply | undefined {
  if (!isRecord(data) || !isRecord(data.body)) return undefined;
  // A reply without a status counts as successful.
  return data.statusCode === undefined || data.statusCode === 200 ? data.body : undefined;
}

export function NormalizeUserWinningOutbidAPIResponse(
  data?: unknown,
  responseType?: string,
): WinningOutbidResponse {
  // Whole lots keep the reply's own status and other fields. A group that can't be read becomes
  // undefined here and doesn't fail the other. Data that is no record falls through to the 400
  // below.
  if (responseType !== 'Id' && isRecord(data)) {
    const groups = isRecord(data.body) ? data.body : {};
    const body = {
      winning_lots: toLotHolder(groups.winning_lots),
      outbid_lots: toLotHolder(groups.outbid_lots),
    };
    return { ...data, body } as WinningOutbidResponse;
  }
  const body = getIdBody(data);
  const winning_lots = toLotIds(body?.winning_lots);
  const outbid_lots = toLotIds(body?.outbid_lots);
  // With ids, both groups are needed: one unreadable group discards the other as well.
  if (!winning_lots || !outbid_lots) {
    return { statusCode: 400, body: { winning_lots: {}, outbid_lots: {} } };
  }
  return { statusCode: 200, body: { winning_lots, outbid_lots } };
}

export function NormalizeUserLotAPIResponse(
  data?: unknown,
  responseType?: string,
): UserLotResponse {
  const reply = responseType === 'Id' ? undefined : readLotReply(data);
  if (reply) return reply as UserLotResponse;
  const body = responseType === 'Id' ? toLotIds(getIdBody(data)) : undefined;
  return body ? { statusCode: 200, body } : { statusCode: 400, body: { lots: [] } };
}

/** The lots that the user bids on, or the one with the given id. */
export function NormalizeUserBiddingAPIResponse(data?: unknown, lotId?: string): UserLotResponse {
  // The list is the reply itself, not its `body`.
  const lots = toLots(data);
  if (!lots) return { statusCode: 400, body: { lots: [] } };
  // An id that matches no lot gives 200 with an empty list, so not bidding on a lot differs from a
  // failed load.
  return {
    statusCode: 200,
    body: { lots: lotId ? lots.filter(({ lot_id }) => lot_id === lotId) : lots },
  };
}

export function NormalizeUserBiddingPowerAPIResponse(data?: unknown): {
  statusCode: number;
  body: BiddingPower;
} {
  if (!isRecord(data) || !isRecord(data.body)) {
    return { statusCode: 400, body: { credit_limit: 0, bidding_power: 0 } };
  }
  // An amount that can't be read is undefined here, while a reply without a body gives 0 for both.
  return {
    statusCode: data.statusCode as number,
    body: {
      credit_limit: toKnownAmount(data.body.credit_limit),
      bidding_power: toKnownAmount(data.body.bidding_power),
    },
  };
}

export function NormalizeUserLotsIds(data?: unknown): {
  statusCode: number;
  userLotActivity?: unknown;
} {
  if (!isRecord(data)) return { statusCode: 400 };
  return { statusCode: 200, userLotActivity: data.userLotActivity };
}

export function NormalizeWatchlistIds(data?: unknown): {
  statusCode: number;
  watchlistLots: unknown;
} {
  if (!isRecord(data)) return { statusCode: 400, watchlistLots: [] };
  return { statusCode: 200, watchlistLots: data.watchlistLots };
}
