import {
  checkForLotInList,
  getUserTypeForBiddingLots,
  type UserLotType,
} from '../../../utils/lotStates';
import { type BiddingState, isOvertaken } from './biddingState';

export interface UserLots {
  userId?: string;
  sellerLotIds?: string[];
  outbidLotIds?: string[];
  winningLotIds?: string[];
}

/**
 * Where the user stands. The record of their own bids is newer than the lists, which are only asked
 * where there is none. Nothing fills the lists of winning and outbid lots.
 */
export function getUserLotType(
  state: BiddingState,
  { userId, sellerLotIds, outbidLotIds, winningLotIds }: UserLots,
): UserLotType {
  const { lot, lotType, record } = state;
  if (!userId) return 'DEFAULT';
  if (lot?.seller_id === userId || checkForLotInList(sellerLotIds, lot?.lot_id)) return 'CONSIGNER';

  const known: typeof record = isOvertaken(state) ? { bidding_status: 'outbid' } : record;
  const lists = record?.bidding_status ? [] : [outbidLotIds, winningLotIds];
  // A sale that names no winner went to whoever led.
  const decided = lot && { ...lot, winner_id: lot.winner_id ?? userId };
  const standing = getUserTypeForBiddingLots('DEFAULT', lotType, decided, userId, known, ...lists);
  return standing === 'OUTBID' && lotType.startsWith('COMPLETED') ? 'DEFAULT' : standing;
}
