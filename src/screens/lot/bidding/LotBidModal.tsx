/*
 * Feeds the bid modal from three sources: the bidding state of the lot, the signed-in user, and
 * the props that pass through unchanged. It keeps no bidding state of its own: choosing, sending
 * and closing go back through callbacks, while the consent to text messages is saved by a hook
 * used here.
 */
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { useIsInFront } from '../../../frame/useIsInFront';
import type { UserLotType } from '../../../utils/lotStates';
import { BidModal, type BidModalProps } from '../bid/BidModal';
import { useSmsConsent } from '../bid/useSmsConsent';
import { type BiddingState, getReserveText } from './biddingState';

interface LotBidModalProps
  extends Pick<
    BidModalProps,
    | 'isProcessing'
    | 'isBiddingLoading'
    | 'isBiddingDisabled'
    | 'selectBid'
    | 'submitBid'
    | 'onClose'
  > {
  state: BiddingState;
  userLotType: UserLotType;
}

/** The bid modal of a lot. On another page it doesn't show. */
export function LotBidModal({ state, ...props }: LotBidModalProps) {
  // The lot may be missing; its title and premium are then undefined, and the auction doesn't
  // count as weekly.
  const { lot } = state;
  const { user } = useAuthProvider();
  // Goes into isVisible, so BidModal stays mounted while another page is in front.
  const isInFront = useIsInFront();
  const onSmsConsent = useSmsConsent();
  return (
    <BidModal
      {...props}
      isVisible={isInFront}
      currentBid={state.currentBid}
      isOpeningPrice={state.isOpeningPrice}
      userBid={state.userBid}
      isUserBidTooLow={state.isUserBidTooLow}
      userMaxBid={state.record?.max_bid}
      numberOfBids={state.numberOfBids}
      premium={lot?.buyer_premium}
      lotType={state.lotType}
      timeStamp={state.timeStamp}
      reserveText={getReserveText(state)}
      isWeeklyAuction={lot?.auction_type === 'Weekly'}
      lotTitle={lot?.title}
      smsConsent={user?.smsConsent}
      phoneNumber={user?.phoneNumber}
      onSmsConsent={onSmsConsent}
    />
  );
}
