/*
 * Starts from the price and time it is given and replaces them with those of incoming bid updates.
 * Each update passes through one handler, which sets the state that the caller reads.
 */
import { useCallback } from 'react';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { MQTTBidEnum } from '../../../config/enums';
import { useWhileShown } from '../../../frame/useWhileShown';
import type { LiveBidError, LiveBidMessage } from '../../../types/bid';
import { MQTTHelper } from '../../../utils/liveUpdates';
import type { LotType } from '../../../utils/lotStates';
import { useLatest } from './useLatest';

/**
 * The cleanup for the case without a subscription, so that the callback returns a function either
 * way.
 */
const nothing = () => {};

/** The price and the time of a lot. They follow live messages while somebody is signed in. */
export function useLiveLot(
  id: string,
  status: LotType | undefined,
  givenPrice: number,
  givenTime: string | undefined,
) {
  const { isLoggedIn } = useIsSessionActive();
  const [price, setPrice] = useLatest(givenPrice);
  const [timeStamp, setTimeStamp] = useLatest(givenTime);
  const isOver = status === 'COMPLETED_SOLD' || status === 'COMPLETED_UNSOLD';

  // `useCallback` keeps the same function until the lot, the login or the end of the sale changes,
  // so an ordinary redraw doesn't hand over a new subscription.
  useWhileShown(
    useCallback(() => {
      if (!isLoggedIn || isOver) return nothing;
      const setBidUpdate = (message: LiveBidMessage | LiveBidError) => {
        // Errors carry no `value` and leave price and time as they are.
        if (!('value' in message)) return;
        const { type, lot_id, bid, new_end_timestamp } = message.value;
        if (type !== MQTTBidEnum.BID_UPDATE || lot_id !== id) return;
        if (bid) setPrice(bid);
        else if (new_end_timestamp) setTimeStamp(new_end_timestamp);
      };
      const updates = new MQTTHelper();
      updates.subscribe([`Lots/${id}`], setBidUpdate);
      return () => updates.unsubscribe();
    }, [id, isLoggedIn, isOver, setPrice, setTimeStamp]),
  );

  return { price, timeStamp };
}
