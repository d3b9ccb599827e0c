import { useQueryClient } from '@tanstack/react-query';
import { type RefObject, useCallback, useEffect } from 'react';
import type { View } from 'react-native';
import { isInSight } from '../../../../platform/inSight';
import type { LiveBidMessage } from '../../../../types/bid';
import { type Bidding, useBiddingState } from '../../../lot/bidding/createBidding';
import { useLotMessages } from '../../../lot/live/useLotMessages';
import { findOwnBid } from './ownBids';

const ONE_MINUTE = 60_000;

interface LiveRow {
  bidding: Bidding;
  /** The user sells the lot. */
  isOwn?: boolean;
  /** The row's view: lots in sight are followed first. */
  view?: RefObject<View | null>;
  /** Messages about the lot may have been missed until now. Keep it stable. */
  onMissed?: () => void;
}

/** Keeps a row up to date with what others bid. */
export function useLiveRow({ bidding, isOwn, view, onMissed }: LiveRow): void {
  const { lot, lotType, record } = useBiddingState(bidding);
  const isOver = lotType === 'COMPLETED_SOLD' || lotType === 'COMPLETED_UNSOLD';
  const canBid = !isOver && lotType !== 'PREVIEW' && !isOwn;

  const queries = useQueryClient();
  const isUnknown = canBid && !record?.max_bid;
  useEffect(() => {
    if (isUnknown) findOwnBid(queries, bidding, ONE_MINUTE);
  }, [isUnknown, queries, bidding]);

  const onMessage = useCallback(
    (news: LiveBidMessage['value']) => {
      const before = bidding.read().currentBid;
      const after = bidding.tell({ type: 'message', news, at: performance.now() });
      if (canBid && after.currentBid !== before) findOwnBid(queries, bidding);
    },
    [bidding, canBid, queries],
  );
  useLotMessages({
    lotId: isOver ? undefined : lot?.lot_id,
    withOwn: true,
    onMessage,
    onListening: onMissed,
    isInSight: useCallback(() => isInSight(view?.current ?? null), [view]),
  });
}
