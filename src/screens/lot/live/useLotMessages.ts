import { useCallback } from 'react';
import { selectIsAuthenticated, selectUser } from '../../../auth/session/selectors';
import { useWhileShown } from '../../../frame/useWhileShown';
import { useAppSelector } from '../../../store/hooks';
import type { LiveBidError, LiveBidMessage } from '../../../types/bid';
import { MQTTHelper, whenToUpdateBidFromMQTT } from '../../../utils/liveUpdates';
import { registerAgain } from './registerAgain';

const nothing = () => {};

interface LotMessages {
  /** Nothing is followed without it. */
  lotId?: string;
  /** Also what only the signed-in user hears, such as being outbid. */
  withOwn?: boolean;
  /** Gets what messages tell of bids on this lot. Keep it stable, as all that follows. */
  onMessage?: (news: LiveBidMessage['value']) => void;
  /** Messages come from now on. Earlier ones may have been missed. */
  onListening?: () => void;
  /** A connection takes only so many lots: those in sight come first. */
  isInSight?: () => boolean;
}

/** Follows the live messages about a lot while somebody is signed in and looks at its screen. */
export function useLotMessages(wanted: LotMessages): void {
  const { lotId, withOwn, onMessage, onListening, isInSight } = wanted;
  const userId = useAppSelector((state) =>
    selectIsAuthenticated(state) ? (selectUser(state)?.id ?? '') : undefined,
  );

  useWhileShown(
    useCallback(() => {
      if (!lotId || userId === undefined) return nothing;
      const updates = new MQTTHelper();
      const own = withOwn ? [`Users/${userId}/${lotId}`] : [];
      const hear = (message: LiveBidMessage | LiveBidError) => {
        if ('error' in message) {
          registerAgain(message.error);
          return;
        }
        const { lot_id, type } = message.value;
        if (lot_id === lotId && whenToUpdateBidFromMQTT(type)) onMessage?.(message.value);
      };
      const options = { listening: onListening, isInSight };
      updates.subscribe([...own, `Lots/${lotId}`], hear, options);
      return () => updates.unsubscribe();
    }, [lotId, userId, withOwn, onMessage, onListening, isInSight]),
  );
}
