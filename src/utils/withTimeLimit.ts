/** Settles with the promise, or without a value when it takes too long. */
export function withTimeLimit<T>(
  promise: Promise<T>,
  milliseconds: number,
): Promise<T | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
