import { useRef } from 'react';
import { useAfterGap } from '../../frame/useAfterGap';

let visits = 0;

/** Whatever opens a checkout, the app's or another one, tells it here. */
export function noteCheckoutVisit(): void {
  visits += 1;
}

/** Runs when the user is back on the screen after a checkout: something may be paid by now. */
export function useAfterCheckout(askAgain: () => void): void {
  const seen = useRef(visits);
  useAfterGap(() => {
    if (seen.current === visits) return;
    seen.current = visits;
    askAgain();
  });
}
