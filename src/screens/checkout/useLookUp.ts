import { useEffect, useEffectEvent, useState } from 'react';

/** Runs `lookUp` once when it is needed, and gives whether its answer is still to come. */
export function useLookUp(isNeeded: boolean, lookUp: () => Promise<unknown>): boolean {
  const [hasEnded, setHasEnded] = useState(false);
  if (!isNeeded && hasEnded) setHasEnded(false);
  const start = useEffectEvent(lookUp);
  useEffect(() => {
    if (isNeeded) start().then(() => setHasEnded(true));
  }, [isNeeded]);
  return isNeeded && !hasEnded;
}
