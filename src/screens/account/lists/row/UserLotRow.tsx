import type { Lot } from '../../../../types/lot';
import { MARKETPLACE_AUCTION_ID } from '../../../../utils/search/lotLists';
import { AccountFixedPriceLotItem } from './AccountFixedPriceLotItem';
import { AccountLotItem } from './AccountLotItem';
import type { LotRows } from './lotRows';

interface UserLotRowProps {
  lot: Lot;
  /** What the list's rows know of their lots; see `useLotRows`. */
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
  const { lot, rows } = props;
  const { kind } = rows;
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
      rows={rows}
      userSub={props.userId}
      onPlaceBid={props.onPlaceBid}
      onMissed={props.onMissed}
    />
  );
}
