import {
  checkForLotInList,
  getUserTypeForBiddingLots,
  type UserLotType,
} from '../../../utils/lotStates';
import type { BiddingState } from './bidding';

interface UserLots {
  userId?: string;
  sellerLotIds?: string[];
  outbidLotIds?: string[];
  winningLotIds?: string[];
}

/**
 * Where the user stands. The record of their own bids is newer than the lists, which are only asked
 * where there is none.
 */
export function getUserLotType(
  { lot, lotType, record }: Pick<BiddingState, 'lot' | 'lotType' | 'record'>,
  { userId, sellerLotIds, outbidLotIds, winningLotIds }: UserLots,
): UserLotType {
  if (checkForLotInList(sellerLotIds, lot?.lot_id)) return 'CONSIGNER';
  if (!userId) return 'DEFAULT';
  const lists = record?.bidding_status ? [] : [outbidLotIds, winningLotIds];
  return getUserTypeForBiddingLots('DEFAULT', lotType, lot, userId, record, ...lists);
}
