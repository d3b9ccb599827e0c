import { useCallback } from 'react';
import type { LiveBidMessage, LiveBidType } from '../../../types/bid';
import { whenToUpdateBidFromMQTT } from '../../../utils/liveUpdates';
import { useLotMessages } from '../live/useLotMessages';
import type { Bidding } from './useBiddingState';
import type { LotLoads } from './useLotLoads';

/** After these the lot itself is another one: extended, sold or passed. */
const turningPoints: LiveBidType[] = ['AUCTION_ENDED', 'EXTENDED_BIDDING', 'WINNER'];

/** Follows what others bid. */
export function useLiveBidding({ state, tell }: Bidding, loads: LotLoads): void {
  const { loadLot, loadHistory, loadRecord } = loads;
  const onMessage = useCallback(
    (news: LiveBidMessage['value']) => {
      if (!whenToUpdateBidFromMQTT(news.type)) return;
      tell({ type: 'message', news, at: performance.now() });
      if (news.bid) loadHistory();
      loadRecord();
      if (turningPoints.includes(news.type)) loadLot();
    },
    [tell, loadLot, loadHistory, loadRecord],
  );
  useLotMessages({ lotId: state.lot?.lot_id, withOwn: true, onMessage });
}
