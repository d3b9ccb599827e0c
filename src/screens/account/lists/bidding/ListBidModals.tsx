import { useAuthProvider } from '../../../../auth/session/AuthProvider';
import { useIsInFront } from '../../../../frame/useIsInFront';
import type { Lot } from '../../../../types/lot';
import { ActionModal } from '../../../../ui/orv/modals/ActionModal';
import { checkForReserve } from '../../../../utils/lotStates';
import { BidModal } from '../../../lot/bid/BidModal';
import { getMinimumBid } from '../../../lot/bid/bidSteps';
import { CreditLimitModal } from '../../../lot/bid/CreditLimitModal';
import { useSmsConsent } from '../../../lot/bid/useSmsConsent';
import { type LotRows, useRowState } from '../row/lotRows';
import { useLiveRow } from '../row/useLiveRow';
import { useSettling } from '../row/useSettling';
import type { ListBidding } from './useListBidding';

interface ListBidModalsProps {
  rows: LotRows;
  bidding: ListBidding;
}

/** What bidding opens above a list. */
export function ListBidModals({ rows, bidding }: ListBidModalsProps) {
  const { lot, prompt, isCreditLimitShown, hideCreditLimit } = bidding;
  const isInFront = useIsInFront();
  return (
    <>
      {lot ? <RowBidModal key={lot.lot_id} lot={lot} rows={rows} bidding={bidding} /> : null}
      <CreditLimitModal showModal={isInFront && isCreditLimitShown} onClose={hideCreditLimit} />
      <ActionModal {...prompt} isVisible={isInFront && prompt.isVisible} />
    </>
  );
}

/** It follows the lot by itself, for the row beneath may be gone. */
function RowBidModal({ lot, rows, bidding }: ListBidModalsProps & { lot: Lot }) {
  const { user } = useAuthProvider();
  const isInFront = useIsInFront();
  const onSmsConsent = useSmsConsent();
  const state = useRowState(rows, lot);
  useLiveRow({ rows, state });
  const isProcessing = useSettling(rows, state);

  const { currentPrice, lotType, maxBid, standing, timeStamp } = state;
  const { number_of_bids = 0, reserve_amount } = state.lot;
  // Others may have bid more since it was chosen.
  const isEnough = bidding.userBid >= getMinimumBid(currentPrice, number_of_bids > 0);
  return (
    <BidModal
      isVisible={isInFront}
      currentBid={currentPrice}
      userBid={isEnough ? bidding.userBid : 0}
      userMaxBid={maxBid}
      numberOfBids={number_of_bids}
      premium={lot.buyer_premium}
      lotEndTimeStamp={lot.end_timestamp}
      timeStamp={timeStamp}
      lotType={lotType}
      userLotType={standing}
      reserveText={checkForReserve(currentPrice, reserve_amount)}
      isWeeklyAuction={lot.auction_type === 'Weekly'}
      isProcessing={isProcessing}
      isBiddingLoading={bidding.isBiddingLoading}
      isBiddingDisabled={bidding.isBiddingDisabled}
      smsConsent={user?.smsConsent}
      phoneNumber={user?.phoneNumber}
      lotTitle={lot.title}
      selectBid={bidding.selectBid}
      submitBid={bidding.handleSubmitBid}
      onClose={bidding.closeBidModal}
      onSmsConsent={onSmsConsent}
    />
  );
}
