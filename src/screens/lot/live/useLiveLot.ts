import { useCallback, useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import { isInSight } from '../../../platform/inSight';
import { getLotNews, type LotNews, onLotNews } from '../../../utils/lotNews';
import type { LotType } from '../../../utils/lotStates';
import { catchUp } from './askForLots';
import { useLotMessages } from './useLotMessages';

/** A lot as its list gave it. */
interface GivenLot {
  id: string;
  status?: LotType;
  price?: number;
  /** The start of a preview lot, the end of others. */
  timeStamp?: string;
  isFixedPrice?: boolean;
}

/** Nobody bids on marketplace items, and nobody any more on lots that are over. */
function canChange({ status, isFixedPrice }: GivenLot): boolean {
  return !isFixedPrice && status !== 'COMPLETED_SOLD' && status !== 'COMPLETED_UNSOLD';
}

/** Draws again only when this one thing changes. */
function useNews<Name extends keyof LotNews>(lot: GivenLot, name: Name): LotNews[Name] {
  const news = useSyncExternalStore(onLotNews, () => getLotNews(lot.id)?.[name]);
  return canChange(lot) && lot.status !== 'PREVIEW' ? news : undefined;
}

/** What a lot costs by now, as far as anybody knows. */
export function useLivePrice(lot: GivenLot): number | undefined {
  return useNews(lot, 'price') || lot.price;
}

/**
 * The state and the time of a lot on a card. Together with `useLivePrice` they follow live messages
 * while somebody is signed in, and every newer reply of the services. `ref` is for the card's view.
 */
export function useLiveLot(lot: GivenLot) {
  const { id } = lot;
  const ref = useRef<View>(null);
  useLotMessages({
    lotId: canChange(lot) ? id : undefined,
    onListening: useCallback(() => catchUp(id), [id]),
    isInSight: useCallback(() => isInSight(ref.current), []),
  });
  const isExtended = useNews(lot, 'isExtended');
  const end = useNews(lot, 'end');
  const status: LotType | undefined = isExtended ? 'EXTENDED' : lot.status;
  return { ref, status, timeStamp: end ?? lot.timeStamp };
}
