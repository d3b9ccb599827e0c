import { useState } from 'react';

/** Tells when a listing has another price than the one that its buyer has seen in a window. */
export function useSeenPrice(price?: number) {
  const [seen, see] = useState(price);
  if (seen === undefined && price !== undefined) see(price);
  return {
    hasPriceChanged: price !== undefined && seen !== undefined && price !== seen,
    /** The user has been told. */
    acceptPrice: () => see(price),
  };
}
