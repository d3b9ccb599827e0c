import { ToasterType } from '../config/enums';
import { appI18n, translationKeys } from '../i18n/i18n';
import type { BidHistoryEntry } from '../types/bid';
import type { Lot } from '../types/lot';

/** The state of a lot. Marketplace screens set "FIXED_PRICE", no server status leads to it. */
export type LotType =
  | 'PREVIEW'
  | 'LIVE'
  | 'EXTENDED'
  | 'COMPLETED_SOLD'
  | 'COMPLETED_UNSOLD'
  | 'FIXED_PRICE'
  | 'DEFAULT';

/** The signed-in user's standing on a lot. A consigner sells it. */
export type UserLotType =
  | 'WINNING'
  | 'OUTBID'
  | 'EXTENDED WINNING'
  | 'EXTENDED OUTBID'
  | 'COMPLETED WON'
  | 'CONSIGNER'
  | 'DEFAULT';

const LOT_TYPE_BY_STATUS = new Map<string | undefined, LotType>([
  ['Preview', 'PREVIEW'],
  ['Pause', 'PREVIEW'],
  ['Fixed_Price', 'PREVIEW'],
  ['Unassigned', 'PREVIEW'],
  ['Not_Started', 'PREVIEW'],
  ['Withdrawn', 'PREVIEW'],
  ['Live', 'LIVE'],
  ['Extended_Bidding', 'EXTENDED'],
  // The same news as a live message.
  ['EXTENDED_BIDDING', 'EXTENDED'],
  ['Completed_Sold', 'COMPLETED_SOLD'],
  ['Completed_Unsold', 'COMPLETED_UNSOLD'],
]);

export function mapLotStatusToTypes(status?: string): LotType {
  return LOT_TYPE_BY_STATUS.get(status) ?? 'DEFAULT';
}

/** The user's standing after a bid. The fallback is kept when the bid changed nothing. */
export function mapApiTypesToUser(
  resultType: string | undefined,
  lotType: LotType | undefined,
  fallback?: UserLotType,
): UserLotType {
  switch (resultType) {
    case 'HIGHEST_BIDDER':
      if (lotType === 'EXTENDED') return 'EXTENDED WINNING';
      return lotType === 'COMPLETED_SOLD' ? 'COMPLETED WON' : 'WINNING';
    case 'OUTBID':
      if (lotType === 'COMPLETED_SOLD' || lotType === 'COMPLETED_UNSOLD') return 'DEFAULT';
      return lotType === 'EXTENDED' ? 'EXTENDED OUTBID' : 'OUTBID';
    case 'INVALID':
    case 'CREDIT_LIMIT':
      return fallback ?? 'DEFAULT';
    default:
      return 'DEFAULT';
  }
}

/** The kind of toast that tells the outcome of a bid. */
export function mapBidTypesToToaster(resultType?: string) {
  switch (resultType) {
    case 'HIGHEST_BIDDER':
      return ToasterType.success;
    case 'OUTBID':
    case 'EXTENDED_BIDDING':
      return ToasterType.warning;
    case 'INVALID':
    case 'USER_DISABLED':
      return ToasterType.error;
    default:
      return ToasterType.notification;
  }
}

/** Whether the lot page has a bidding block at all. */
export function whenToShowBidding(lotType?: LotType): boolean {
  return lotType !== undefined && lotType !== 'DEFAULT';
}

/** Whether the user can bid with the controls of the bidding block. */
export function whenToShowBidButtons(
  lotType: LotType | undefined,
  userLotType: UserLotType | undefined,
  isExtendedBiddingOpen: boolean,
): boolean {
  if (userLotType === 'CONSIGNER') return false;
  switch (lotType) {
    case 'PREVIEW':
    case 'COMPLETED_SOLD':
    case 'COMPLETED_UNSOLD':
    case 'FIXED_PRICE':
      return false;
    case 'EXTENDED':
      // Extended bidding is for those who bid before, unless it is open to everyone.
      return (
        userLotType === 'EXTENDED OUTBID' ||
        userLotType === 'EXTENDED WINNING' ||
        isExtendedBiddingOpen
      );
    default:
      return true;
  }
}

/** The label before a lot's price. */
export function getSingleLotBidText(
  lotType: LotType | undefined,
  isReserveNotMet: boolean,
): string {
  const { singleLot, Account } = translationKeys;
  switch (lotType) {
    case 'PREVIEW':
      return `${appI18n.string(singleLot.startingBid)}:`;
    case 'COMPLETED_SOLD':
      return `${appI18n.string(singleLot.finalPrice)}:`;
    case 'COMPLETED_UNSOLD':
      if (isReserveNotMet) return appI18n.string(singleLot.bidPass);
      return `${appI18n.string(Account.lotInfo.singleLot.finalPrice)}:`;
    case 'FIXED_PRICE':
      return `${appI18n.string(Account.lotInfo.singleLot.finalPrice)}:`;
    default:
      return `${appI18n.string(singleLot.currentBid)}:`;
  }
}

/** A lot's status as its seller reads it. */
export function mapConsignorStatus(lotType?: LotType): string {
  const { sellerStatus } = translationKeys.Account;
  switch (lotType) {
    case 'PREVIEW':
      return appI18n.string(sellerStatus.preview);
    case 'LIVE':
      return appI18n.string(sellerStatus.live);
    case 'EXTENDED':
      return appI18n.string(sellerStatus.extended);
    case 'COMPLETED_SOLD':
    case 'FIXED_PRICE':
      return appI18n.string(sellerStatus.sold);
    case 'COMPLETED_UNSOLD':
      return appI18n.string(sellerStatus.unsold);
    default:
      return appI18n.string(sellerStatus.default);
  }
}

export function checkForReserveNotMet(currentBid = 0, reserveAmount = 0): boolean {
  return reserveAmount > currentBid;
}

/** Tells whether the reserve is met; nothing for a lot without one. */
export function checkForReserve(currentBid?: number, reserveAmount?: number): string | undefined {
  if (!reserveAmount) return undefined;
  const { reserveMet, reserveNotMet } = translationKeys.singleLot.bid.bidKeys.messages.bidMessage;
  const isNotMet = checkForReserveNotMet(currentBid, reserveAmount);
  return appI18n.string(isNotMet ? reserveNotMet : reserveMet);
}

/** Ids are compared with their type: the number 12 isn't the text "12". */
export function checkForLotInList(lotIds?: readonly unknown[], lotId?: unknown): boolean {
  return Boolean(lotId && lotIds?.includes(lotId));
}

/** The user's standing by the bids that the server knows of; without any it stays as it was. */
export function getUserTypeForBiddingLots(
  current: UserLotType,
  lotType: LotType | undefined,
  lot: Pick<Lot, 'lot_id' | 'status' | 'winner_id'> | undefined,
  userId: string | undefined,
  bidRecord: Pick<Lot, 'bidding_status'> | undefined,
  outbidLotIds?: readonly string[],
  winningLotIds?: readonly string[],
): UserLotType {
  const isExtended = lotType === 'EXTENDED';
  const status = bidRecord?.bidding_status;
  if (status === 'winning' || checkForLotInList(winningLotIds, lot?.lot_id)) {
    if (isExtended) return 'EXTENDED WINNING';
    const isWinner = Boolean(lot?.winner_id) && lot?.winner_id === userId;
    const isSold = mapLotStatusToTypes(lot?.status) === 'COMPLETED_SOLD';
    return isWinner && isSold ? 'COMPLETED WON' : 'WINNING';
  }
  if (status === 'outbid' || checkForLotInList(outbidLotIds, lot?.lot_id)) {
    return isExtended ? 'EXTENDED OUTBID' : 'OUTBID';
  }
  return current;
}

/** The lot record and the history are loaded apart: the one that knows more bids is newer. */
export function getNumberOfLiveBids(
  lot?: Pick<Lot, 'number_of_bids'>,
  bidHistory?: readonly BidHistoryEntry[],
): number {
  return Math.max(lot?.number_of_bids ?? 0, bidHistory?.length ?? 0);
}
