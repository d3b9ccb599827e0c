import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * What a press sets off, once at a time: a bid, an offer, a payment, a save. Another press while it
 * runs starts nothing and gets the promise of the running one. Hold it in the page, not in a modal
 * of the page: a modal that is opened anew would send again.
 *
 * `run` stays the same function; it calls the `action` of the last render. Where that is about one
 * `subject` after another, none waits for the one before.
 */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  subject?: unknown,
) {
  const [busy, setBusy] = useState<readonly unknown[]>([]);
  const running = useRef(new Map<unknown, Promise<Result>>());
  const latest = useRef({ action, subject });
  useEffect(() => {
    latest.current = { action, subject };
  });

  const run = useCallback((...args: Args): Promise<Result> => {
    const now = latest.current;
    const start = async () => {
      setBusy((others) => [...others, now.subject]);
      try {
        return await now.action(...args);
      } finally {
        running.current.delete(now.subject);
        setBusy((all) => all.filter((one) => one !== now.subject));
      }
    };
    const result = running.current.get(now.subject) ?? start();
    running.current.set(now.subject, result);
    return result;
  }, []);

  return { run, isRunning: busy.includes(subject) };
}
