import type { Lot } from '../../../../types/lot';
import {
  type LotType,
  mapApiTypesToUser,
  mapLotStatusToTypes,
  type UserLotType,
} from '../../../../utils/lotStates';

const bidTypes = { winning: 'HIGHEST_BIDDER', outbid: 'OUTBID' };

/** Where the user stands on a lot of the bidding list. */
export function getStanding({ bidding_status, status }: Lot): UserLotType {
  const bidType = bidding_status && bidTypes[bidding_status];
  return mapApiTypesToUser(bidType, mapLotStatusToTypes(status));
}

export function isLeading(standing?: UserLotType): boolean {
  return standing === 'WINNING' || standing === 'EXTENDED WINNING' || standing === 'COMPLETED WON';
}

/** The same standing on a lot that has moved on, such as from leading to having won. */
export function fitStanding(
  standing: UserLotType | undefined,
  lotType: LotType,
): UserLotType | undefined {
  if (isLeading(standing)) return mapApiTypesToUser('HIGHEST_BIDDER', lotType);
  const isOutbid = standing === 'OUTBID' || standing === 'EXTENDED OUTBID';
  return isOutbid ? mapApiTypesToUser('OUTBID', lotType) : standing;
}
