/** How long a start may wait for an answer from outside. */
const START_TIME_LIMIT = 10_000;

/** Settles with the promise, or without a value when it takes too long. */
export function withTimeLimit<T>(
  promise: Promise<T>,
  milliseconds = START_TIME_LIMIT,
): Promise<T | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
