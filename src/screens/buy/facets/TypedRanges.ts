import { createContext } from 'react';

/**
 * How to apply each range that is typed and not applied yet, by its facet, for a button that applies
 * them all, where there is one. Each gives what is wrong with it, or an empty text.
 */
export const TypedRanges = createContext<Map<string, () => string> | undefined>(undefined);
