import type { Lot } from '../../../../types/lot';
import { MARKETPLACE_AUCTION_ID } from '../../../../utils/search/lotLists';
import { AccountFixedPriceLotItem } from './AccountFixedPriceLotItem';
import { AccountLotItem } from './AccountLotItem';
import type { LotRows } from './lotRows';
import { getStanding } from './standing';

/** What the user does with the lots of a list. */
export type UserLotKind = 'watching' | 'bidding' | 'selling';

interface UserLotRowProps {
  lot: Lot;
  kind: UserLotKind;
  rows: LotRows;
  userId?: string;
  /** Keep it stable, as all that follows. */
  onPlaceBid: (lot: Lot) => void;
  onViewOffers?: (lot: Lot) => void;
  removeFromWatchlist?: (lot: Lot) => void;
  onMissed?: () => void;
}

/** A row of the user's lists, for a lot at auction or a listing at a fixed price. */
export function UserLotRow(props: UserLotRowProps) {
  const { lot, kind } = props;
  const removeFromWatchlist = kind === 'watching' ? props.removeFromWatchlist : undefined;
  if (lot.auction_id === MARKETPLACE_AUCTION_ID) {
    return (
      <AccountFixedPriceLotItem
        lotData={lot}
        removeFromWatchlist={removeFromWatchlist}
        isWatchListItem={kind === 'watching'}
        onViewOffers={kind === 'selling' ? props.onViewOffers : undefined}
      />
    );
  }
  return (
    <AccountLotItem
      lotData={lot}
      removeFromWatchlist={removeFromWatchlist}
      rows={props.rows}
      standing={startStandings[kind]?.(lot)}
      userSub={props.userId}
      onPlaceBid={props.onPlaceBid}
      onMissed={props.onMissed}
    />
  );
}

/** What a list knows from the start of where the user stands on its lots. */
const startStandings = {
  bidding: getStanding,
  selling: () => 'CONSIGNER' as const,
  watching: undefined,
};
