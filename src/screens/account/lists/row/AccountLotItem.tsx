/*
 * Follows the bidding on one auction lot and redraws the row when it changes. `rows` hands out the
 * bidding that belongs to the lot's id, and picture, facts and buttons are all drawn from the
 * state read from it, so they agree with each other. Placing a bid or removing the lot is left to
 * the callbacks, which get the lot as the state knows it.
 */
import { memo, useRef } from 'react';
import type { View } from 'react-native';
import { OrvDataTextId } from '../../../../config/testIds';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { Lot } from '../../../../types/lot';
import { createThumbnailImageURL } from '../../../../utils/images';
import { useBiddingState } from '../../../lot/bidding/createBidding';
import { getUserLotType } from '../../../lot/bidding/getUserLotType';
import { lotLink } from '../../../lot/lotLink';
import { AccountLotImage } from '../../../ownLists/AccountLotImage';
import { OwnLotRow, RowButton } from '../../../ownLists/OwnLotRow';
import { AccountLotInfo } from './AccountLotInfo';
import type { LotRows } from './lotRows';
import { RemoveFromWatchListLink } from './RemoveFromWatchListLink';
import { useLiveRow } from './useLiveRow';
import { useSettling } from './useSettling';

interface AccountLotItemProps {
  lotData: Lot;
  /**
   * Shared by the rows of a list. Its `kind` tells whether the user sells these lots.
   */
  rows: LotRows;
  userSub?: string;
  /** Keep it stable, as all that follows. */
  onPlaceBid: (lot: Lot) => void;
  /** Only for lots that the user watches. */
  removeFromWatchlist?: (lot: Lot) => void;
  onMissed?: () => void;
}

/** A row of the user's lists for an auction lot. It follows live bids, and leads to a bid. */
export const AccountLotItem = memo(function AccountLotItem(props: AccountLotItemProps) {
  const { lotData, rows, userSub, removeFromWatchlist } = props;
  const view = useRef<View>(null);
  // Calling this on each render is fine, as `open` returns the same bidding for a `lot_id` that it
  // knows. Only the first call starts it from `lotData`. Later versions of the lot reach it
  // through `rows.update`, not from here.
  const bidding = rows.open(lotData);
  const state = useBiddingState(bidding);
  // The lot in the state goes before the prop, as it may be newer. `lotData` fills in while the
  // state has none.
  const { lot = lotData, lotType, currentBid, timeStamp } = state;
  const isOwn = rows.kind === 'selling';
  // In a seller's list the bids don't matter for the standing. 'CONSIGNER' also rules out the bid
  // button below.
  const standing = isOwn ? 'CONSIGNER' : getUserLotType(state, { userId: userSub });
  // `view` is the ref that `OwnLotRow` gets below. The hook needs it there to have a view to work
  // with.
  useLiveRow({ bidding, isOwn, view, onMissed: props.onMissed });
  // While this is true the bid button stays in its place but takes the 'disable' pallet.
  const isSettling = useSettling(bidding);

  // All three conditions must hold. An 'EXTENDED' lot in the watch list with a time gets the
  // button, while the same lot in the seller's own list does not, and neither does a 'PREVIEW' lot
  // or one whose time is still empty.
  const canBid =
    (lotType === 'LIVE' || lotType === 'EXTENDED' || lotType === 'DEFAULT') &&
    standing !== 'CONSIGNER' &&
    timeStamp !== '';
  const { buttons, singleLot } = translationKeys;
  return (
    <OwnLotRow
      ref={view}
      testID={`${OrvDataTextId.lotItemCards.auctionItem}-${lot.lot_id}`}
      buttons={
        <>
          {canBid ? (
            <RowButton
              title={appI18n.string(singleLot.bid.bidKeys.buttonText)}
              pallet={isSettling ? 'disable' : 'black'}
              onPress={() => props.onPlaceBid(lot)}
            />
          ) : null}
          <RowButton
            title={appI18n.string(buttons.buttonKeys.viewLot)}
            pallet="white"
            isLink
            link={`/item/${lot.meta_slug}`}
            app={lotLink(lot.meta_slug)}
          />
        </>
      }
      link={
        removeFromWatchlist ? (
          <RemoveFromWatchListLink onPress={() => removeFromWatchlist(lot)} />
        ) : null
      }
    >
      <AccountLotImage
        imageUrl={createThumbnailImageURL(lot)}
        altText={lot.title}
        id={lot.lot_id}
        pallet="Auction"
        userLotType={standing}
        bidValue={currentBid}
        reserveAmount={lot.reserve_amount}
      />
      <AccountLotInfo
        lotData={lot}
        userLotType={standing}
        userSub={userSub}
        bidValue={currentBid}
        lotStatus={lotType}
        maxBid={state.record?.max_bid}
        isOpeningPrice={state.isOpeningPrice}
        numberOfBids={state.numberOfBids}
        timeRemaining={timeStamp}
      />
    </OwnLotRow>
  );
});
