import { withTimeLimit } from '../../utils/withTimeLimit';

/** How long a start may wait for answers from outside, with all its checks. */
const START_TIME_LIMIT = 10_000;

let deadline = 0;

/** From now on the time runs that the checks share. */
export function beginStart(): void {
  deadline = performance.now() + START_TIME_LIMIT;
}

/** Settles with the promise, or without a value when its time or that of the whole start is over. */
export function waitAtStart<T>(
  promise: Promise<T>,
  atMost = START_TIME_LIMIT,
): Promise<T | undefined> {
  const timeLeft = Math.max(0, deadline - performance.now());
  return withTimeLimit(promise, Math.min(atMost, timeLeft));
}
