import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * What a press sets off, once at a time: a bid, an offer, a payment, a save. Another press while it
 * runs starts nothing and gets the promise of the running one. Hold it in the page, not in a modal
 * of the page: a modal that is opened anew would send again.
 *
 * `run` stays the same function; it calls the `action` of the last render.
 */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
) {
  const [isRunning, setIsRunning] = useState(false);
  const running = useRef<Promise<Result>>(undefined);
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });

  const run = useCallback((...args: Args): Promise<Result> => {
    if (running.current) return running.current;
    const start = async () => {
      setIsRunning(true);
      try {
        return await latest.current(...args);
      } finally {
        running.current = undefined;
        setIsRunning(false);
      }
    };
    running.current = start();
    return running.current;
  }, []);

  return { run, isRunning };
}
