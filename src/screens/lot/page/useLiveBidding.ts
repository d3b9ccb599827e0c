import { useCallback } from 'react';
import { subscribeUserForUpdates } from '../../../api/bidding';
import { AuthRepository } from '../../../auth/identity/AuthRepository';
import type { LiveBidError, LiveBidMessage, LiveBidType } from '../../../types/bid';
import { whenToUpdateBidFromMQTT } from '../../../utils/liveUpdates';
import { useLotMessages } from '../live/useLotMessages';
import type { Bidding } from './useBiddingState';
import type { LotLoads } from './useLotLoads';

const SOCKET_CLOSED = 8;

/** After these the lot itself is another one: extended, sold or passed. */
const turningPoints: LiveBidType[] = ['AUCTION_ENDED', 'EXTENDED_BIDDING', 'WINNER'];

/** The services send nothing to an identity that they have forgotten. */
async function registerAgain({ errorCode }: LiveBidError['error']): Promise<void> {
  if (errorCode !== SOCKET_CLOSED) return;
  const { identityId } = await AuthRepository.currentCredentials();
  if (identityId) await subscribeUserForUpdates(identityId);
}

const onError = (error: LiveBidError['error']) => {
  // Without a network there will be another error, and another attempt.
  registerAgain(error).catch(() => undefined);
};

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
  useLotMessages({ lotId: state.lot?.lot_id, withOwn: true, onMessage, onError });
}
