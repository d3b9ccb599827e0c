import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import type { ScreenParams } from '../types/routes';

/** Screens whose filters can have several values. */
const withLists = new Set<keyof ScreenParams>(['buy', 'auctionCalendar', 'auctionResults']);

/**
 * What the screen was opened with, as `useParams('item')`. A link can name a key twice: screens
 * that know one value get the first.
 */
export function useParams<Name extends keyof ScreenParams>(
  screen: Name,
): NonNullable<ScreenParams[Name]> {
  const { params } = useRoute();
  return useMemo(() => {
    const entries = Object.entries(params ?? {}).map(([key, value]: [string, unknown]) => [
      key,
      Array.isArray(value) && !withLists.has(screen) ? value[0] : value,
    ]);
    return Object.fromEntries(entries);
  }, [params, screen]);
}
