import { useCallback, useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import { isInSight } from '../../../platform/inSight';
import { getLotNews, onLotNews } from '../../../utils/lotNews';
import type { LotType } from '../../../utils/lotStates';
import { catchUp } from './askForLots';
import { useLotMessages } from './useLotMessages';

interface ShownLot {
  id: string;
  status?: LotType;
  price?: number;
  timeStamp?: string;
  isFixedPrice?: boolean;
}

/**
 * The state, the price and the time of a lot on a card. They follow live messages while somebody is
 * signed in, and every newer reply of the services. `ref` is for the card's view.
 */
export function useLiveLot({ id, status, price = 0, timeStamp, isFixedPrice }: ShownLot) {
  const ref = useRef<View>(null);
  // Nobody bids on marketplace items, and nobody any more on lots that are over.
  const isOver = status === 'COMPLETED_SOLD' || status === 'COMPLETED_UNSOLD';
  const canChange = !isFixedPrice && !isOver;
  useLotMessages({
    lotId: canChange ? id : undefined,
    onListening: useCallback(() => catchUp(id), [id]),
    isInSight: useCallback(() => isInSight(ref.current), []),
  });

  const news = useSyncExternalStore(onLotNews, () => getLotNews(id));
  const given = { ref, status, price, timeStamp };
  if (!news || !canChange || status === 'PREVIEW') return given;
  return {
    ref,
    status: news.isExtended ? 'EXTENDED' : status,
    price: news.price || price,
    timeStamp: news.end ?? timeStamp,
  };
}
