import { useQuery } from '@tanstack/react-query';
import { useDeferredValue } from 'react';
import { HomeLotRow, type HomeLotRowProps } from './HomeLotRow';
import { LotRowSkeleton } from './LotRowSkeleton';
import { lotRowQuery } from './useHomeRows';

interface CachedLotRowProps extends Pick<HomeLotRowProps, 'addToWatchList'> {
  queryType: string;
}

/** A row of Home that loads by itself. Home tells once for all rows what can't be loaded. */
export function CachedLotRow({ queryType, addToWatchList }: CachedLotRowProps) {
  // Many cards take a while to draw: what stands above them, and every tap, goes first.
  const { data: newest, isLoadingError } = useQuery(lotRowQuery(queryType));
  const data = useDeferredValue(newest);
  if (isLoadingError) return null;
  if (!data) return <LotRowSkeleton />;
  return (
    <HomeLotRow
      queryType={data.lotQuery ?? ''}
      lots={data.body?.lots}
      addToWatchList={addToWatchList}
    />
  );
}
