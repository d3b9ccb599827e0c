import { useQueryClient } from '@tanstack/react-query';
import { type RefObject, useCallback, useEffect } from 'react';
import type { View } from 'react-native';
import { isInSight } from '../../../../platform/inSight';
import type { LiveBidMessage } from '../../../../types/bid';
import { useLotMessages } from '../../../lot/live/useLotMessages';
import type { LotRows } from './lotRows';
import { getMaxBidForUser } from './ownBids';
import type { ShownLot } from './rowState';

const ONE_MINUTE = 60_000;

interface LiveRow {
  rows: LotRows;
  state: ShownLot;
  /** The row's view: lots in sight are followed first. */
  view?: RefObject<View | null>;
  /** Messages about the lot may have been missed until now. Keep it stable. */
  onMissed?: () => void;
}

/** Keeps a row up to date with what others bid. */
export function useLiveRow({ rows, state, view, onMissed }: LiveRow): void {
  const { lotType, standing, maxBid } = state;
  const lotId = state.lot.lot_id;
  const isOver = lotType === 'COMPLETED_SOLD' || lotType === 'COMPLETED_UNSOLD';
  const canBid = !isOver && lotType !== 'PREVIEW' && standing !== 'CONSIGNER';

  const queries = useQueryClient();
  const checkForMaxBid = useCallback(
    async (maxAge?: number) => {
      const bid = await getMaxBidForUser(queries, lotId, maxAge);
      if (bid) rows.tell(lotId, { type: 'maximum', ...bid });
    },
    [queries, rows, lotId],
  );
  const isUnknown = canBid && maxBid === 0;
  useEffect(() => {
    if (isUnknown) checkForMaxBid(ONE_MINUTE);
  }, [isUnknown, checkForMaxBid]);

  const onMessage = useCallback(
    (news: LiveBidMessage['value']) => {
      const before = rows.get(lotId)?.currentPrice;
      const after = rows.tell(lotId, { type: 'message', news, at: performance.now() });
      if (canBid && after?.currentPrice !== before) checkForMaxBid();
    },
    [rows, lotId, canBid, checkForMaxBid],
  );
  useLotMessages({
    lotId: isOver ? undefined : lotId,
    withOwn: true,
    onMessage,
    onListening: onMissed,
    isInSight: useCallback(() => isInSight(view?.current ?? null), [view]),
  });
}
