import { useCallback, useEffect, useState } from 'react';

const TICK = 1000;

/** Counts whole seconds down to 0, from when it is first used and again from each `reset`. */
export function useCountdown(duration: number) {
  const [timer, setTimer] = useState(duration / TICK);
  const [round, setRound] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round starts anew
  useEffect(() => {
    setTimer(duration / TICK);
    if (duration === 0) return;
    // Ticks come late or not at all while the app is in the background: the end time decides.
    const end = Date.now() + duration;
    const tick = setInterval(() => {
      const left = Math.max(0, Math.ceil((end - Date.now()) / TICK));
      setTimer(left);
      if (left === 0) clearInterval(tick);
    }, TICK);
    return () => clearInterval(tick);
  }, [duration, round]);

  const reset = useCallback(() => setRound((last) => last + 1), []);

  return { timer, reset, isActive: timer > 0 };
}
