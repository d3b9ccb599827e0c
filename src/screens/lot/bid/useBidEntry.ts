import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { getIncrementAmount } from '../../../utils/money/bidIncrements';
import { checkForDesktopWidth } from '../../../utils/width';
import { getCustomBidError, getMinimumBid } from './bidSteps';

interface BidEntry {
  currentBid?: number;
  userMaxBid?: number;
  numberOfBids?: number;
  /** What was chosen before is no longer enough. */
  isUserBidTooLow?: boolean;
  selectBid: (amount: string) => unknown;
}

/** What the controls for a bid offer and accept, on the lot page and in the bid modal. */
export function useBidEntry(given: BidEntry) {
  const { currentBid = 0, userMaxBid = 0, numberOfBids, selectBid } = given;
  const isThirdButtonShown = checkForDesktopWidth(useWindowDimensions().width);
  const [customBidAmount, setCustomBidAmount] = useState('');
  /** What was refused last. Its amount may be enough by now, or still less so. */
  const [refused, setRefused] = useState<string>();
  const bidAmount = Math.max(userMaxBid, currentBid);
  const isQuickBidUsed = numberOfBids !== 0;
  const minimum = getMinimumBid(bidAmount, isQuickBidUsed);
  return {
    bidAmount,
    incrementAmount: getIncrementAmount(bidAmount),
    isQuickBidUsed,
    isThirdButtonShown,
    customBidAmount,
    setCustomBidAmount,
    errorMessage:
      refused === undefined && !given.isUserBidTooLow
        ? ''
        : getCustomBidError(refused ?? '', minimum),
    selectQuickBid: selectBid,
    selectCustomBid() {
      const error = getCustomBidError(customBidAmount, minimum);
      setRefused(error ? customBidAmount : undefined);
      if (!error) selectBid(customBidAmount);
    },
  };
}
