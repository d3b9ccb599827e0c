/*
 * Renders the bid modal, the credit limit notice and the prompt for missing details, all driven by
 * what useListBidding returns. The bid modal exists only while a lot is open for bidding. It reads
 * that lot's state and sends the chosen amount back into it.
 */
import { useIsInFront } from '../../../../frame/useIsInFront';
import { ActionModal } from '../../../../ui/orv/modals/ActionModal';
import { CreditLimitModal } from '../../../lot/bid/CreditLimitModal';
import { type Bidding, useBiddingState } from '../../../lot/bidding/createBidding';
import { LotBidModal } from '../../../lot/bidding/LotBidModal';
import { useLiveRow } from '../row/useLiveRow';
import { useSettling } from '../row/useSettling';
import type { ListBidding } from './useListBidding';

/** What bidding opens above a list. */
export function ListBidModals(props: ListBidding) {
  // The slug serves as the key of the modal, so another lot starts with a fresh one. The other two
  // are hidden while the page is not in front.
  const { bidding, prompt, isCreditLimitShown, hideCreditLimit } = props;
  const isInFront = useIsInFront();
  return (
    <>
      {bidding ? <RowBidModal key={bidding.slug} {...props} bidding={bidding} /> : null}
      <CreditLimitModal showModal={isInFront && isCreditLimitShown} onClose={hideCreditLimit} />
      <ActionModal {...prompt} isVisible={isInFront && prompt.isVisible} />
    </>
  );
}

/** It follows the lot by itself, for the row beneath may be gone. */
function RowBidModal({ bidding, ...props }: ListBidding & { bidding: Bidding }) {
  const state = useBiddingState(bidding);
  useLiveRow({ bidding });
  return (
    <LotBidModal
      state={state}
      userLotType={props.readUserLotType(state)}
      isProcessing={useSettling(bidding)}
      isBiddingLoading={props.isBiddingLoading}
      selectBid={(amount) => {
        // The amount is turned into a number here, and its time comes from the same clock as in
        // useListBidding.
        bidding.tell({ type: 'amount chosen', amount: Number(amount), at: performance.now() });
      }}
      submitBid={props.submitBid}
      onClose={props.closeBidModal}
    />
  );
}
