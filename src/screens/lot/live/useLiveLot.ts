import { useCallback } from 'react';
import { MQTTBidEnum } from '../../../config/enums';
import type { LiveBidMessage } from '../../../types/bid';
import type { LotType } from '../../../utils/lotStates';
import { useLatest } from './useLatest';
import { useLotMessages } from './useLotMessages';

/** The price and the time of a lot. They follow live messages while somebody is signed in. */
export function useLiveLot(
  id: string,
  status: LotType | undefined,
  givenPrice: number,
  givenTime: string | undefined,
) {
  const [price, setPrice] = useLatest(givenPrice);
  const [timeStamp, setTimeStamp] = useLatest(givenTime);
  const isOver = status === 'COMPLETED_SOLD' || status === 'COMPLETED_UNSOLD';

  const onMessage = useCallback(
    ({ type, bid, new_end_timestamp }: LiveBidMessage['value']) => {
      if (type !== MQTTBidEnum.BID_UPDATE) return;
      if (bid) setPrice(bid);
      else if (new_end_timestamp) setTimeStamp(new_end_timestamp);
    },
    [setPrice, setTimeStamp],
  );
  useLotMessages({ lotId: isOver ? undefined : id, onMessage });

  return { price, timeStamp };
}
