import { createContext } from 'react';

/**
 * How to apply each range that is typed and not applied yet, for a button that applies them all.
 * Each gives what is wrong with it, or an empty text.
 */
export const TypedRanges = createContext(new Set<() => string>());
