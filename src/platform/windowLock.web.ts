/** Another window may hang. */
const PATIENCE_MS = 60_000;

/**
 * Does something while no other window of the browser does what has the same name. It is done all the
 * same where there are no locks, where they are refused, and where the other window takes too long.
 */
export async function inOneWindow<Result>(
  name: string,
  work: () => Promise<Result>,
): Promise<Result> {
  let begun: Promise<Result> | undefined;
  const begin = () => {
    begun = work();
    return begun;
  };
  try {
    await navigator.locks.request(name, { signal: AbortSignal.timeout(PATIENCE_MS) }, begin);
  } catch {
    // What has failed may be the work: it isn't done a second time.
  }
  return begun ?? begin();
}
