import { useCallback } from 'react';
import type { LiveBidMessage, LiveBidType } from '../../../types/bid';
import { type Bidding, useBiddingState } from '../bidding/createBidding';
import { useLotMessages } from '../live/useLotMessages';
import type { LotLoads } from './useLotLoads';

/** After these the lot itself is another one: extended, sold or passed. */
const turningPoints: LiveBidType[] = ['AUCTION_ENDED', 'EXTENDED_BIDDING', 'WINNER'];

/** Follows what others bid. */
export function useLiveBidding(bidding: Bidding, loads: LotLoads): void {
  const { tell } = bidding;
  const { lot } = useBiddingState(bidding);
  const { loadLot, loadHistory, loadRecord } = loads;
  const onMessage = useCallback(
    (news: LiveBidMessage['value']) => {
      tell({ type: 'message', news, at: performance.now() });
      if (news.bid) loadHistory();
      loadRecord();
      if (turningPoints.includes(news.type)) loadLot();
    },
    [tell, loadLot, loadHistory, loadRecord],
  );
  // The user may have been outbid between the first load and the first message.
  useLotMessages({ lotId: lot?.lot_id, withOwn: true, onMessage, onListening: loadRecord });
}
