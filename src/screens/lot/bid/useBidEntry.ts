import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { getIncrementAmount } from '../../../utils/money/bidIncrements';
import { checkForDesktopWidth } from '../../../utils/width';
import { getCustomBidError, getMinimumBid } from './bidSteps';

interface BidEntry {
  currentBid?: number;
  userMaxBid?: number;
  numberOfBids?: number;
  selectBid: (amount: string) => unknown;
}

/** What the controls for a bid offer and accept, on the lot page and in the bid modal. */
export function useBidEntry({ currentBid = 0, userMaxBid = 0, numberOfBids, selectBid }: BidEntry) {
  const isThirdButtonShown = checkForDesktopWidth(useWindowDimensions().width);
  const [customBidAmount, setCustomBidAmount] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const bidAmount = Math.max(userMaxBid, currentBid);
  const isQuickBidUsed = numberOfBids !== 0;
  return {
    bidAmount,
    incrementAmount: getIncrementAmount(bidAmount),
    isQuickBidUsed,
    isThirdButtonShown,
    customBidAmount,
    setCustomBidAmount,
    errorMessage,
    selectQuickBid: selectBid,
    selectCustomBid() {
      const error = getCustomBidError(customBidAmount, getMinimumBid(bidAmount, isQuickBidUsed));
      setErrorMessage(error);
      if (!error) selectBid(customBidAmount);
    },
  };
}
