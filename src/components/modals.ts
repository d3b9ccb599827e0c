/** All modals of the app. */

export { OrderReviewModal } from '../screens/checkout/sections/items/OrderReviewModal';
export { BidHistoryModal } from '../screens/lot/bid/BidHistoryModal';
export { BidModal } from '../screens/lot/bid/BidModal';
export { CreditLimitModal } from '../screens/lot/bid/CreditLimitModal';
export { BulkBidModal } from '../screens/lot/bulk/BulkBidModal';
export { TrackShipmentModal2 } from '../screens/money/tracking/TrackShipmentModal2';
export { WithdrawACHModal } from '../screens/money/withdrawal/WithdrawACHModal';
export { WithdrawMultiStepModal } from '../screens/money/withdrawal/WithdrawMultiStepModal';
export { ActionModal } from '../ui/orv/modals/ActionModal';
export { MultiStepModal } from '../ui/orv/modals/MultiStepModal';
export { OrvAppModal } from '../ui/orv/modals/OrvAppModal';
export { OrvModal } from '../ui/orv/modals/OrvModal';
