import { useCallback } from 'react';
import { selectIsAuthenticated, selectUser } from '../../../auth/session/selectors';
import { useWhileShown } from '../../../frame/useWhileShown';
import { useAppSelector } from '../../../store/hooks';
import type { LiveBidError, LiveBidMessage } from '../../../types/bid';
import { MQTTHelper } from '../../../utils/liveUpdates';

const nothing = () => {};

interface LotMessages {
  /** Nothing is followed without it. */
  lotId?: string;
  /** Also what only the signed-in user hears, such as being outbid. */
  withOwn?: boolean;
  /** Gets the messages about this lot. Keep it stable. */
  onMessage: (news: LiveBidMessage['value']) => void;
  /** Keep it stable. */
  onError?: (error: LiveBidError['error']) => void;
}

/** Follows the live messages about a lot while somebody is signed in and looks at its screen. */
export function useLotMessages({ lotId, withOwn, onMessage, onError }: LotMessages): void {
  const userId = useAppSelector((state) =>
    selectIsAuthenticated(state) ? (selectUser(state)?.id ?? '') : undefined,
  );

  useWhileShown(
    useCallback(() => {
      if (!lotId || userId === undefined) return nothing;
      const updates = new MQTTHelper();
      const own = withOwn ? [`Users/${userId}/${lotId}`] : [];
      updates.subscribe([...own, `Lots/${lotId}`], (message) => {
        if ('error' in message) onError?.(message.error);
        else if (message.value.lot_id === lotId) onMessage(message.value);
      });
      return () => updates.unsubscribe();
    }, [lotId, userId, withOwn, onMessage, onError]),
  );
}
