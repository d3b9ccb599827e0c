/** Stands for the pages that a page bar leaves out. */
export const GAP = 0;

const NEAR_START = 5;
const NEAR_END = 3;

/** The entries of a page bar: page numbers and gaps. */
export function createPages(active: number, last: number): number[] {
  if (active >= NEAR_START) {
    return active > last - NEAR_END
      ? [1, GAP, last - 3, last - 2, last - 1, last]
      : [1, GAP, active - 1, active, active + 1, GAP, last];
  }
  const inner = Array.from({ length: Math.max(last - 2, 0) }, (_, index) => index + 2);
  const shown = inner.length > 4 ? [...inner.slice(0, 4), GAP] : inner;
  return last > 1 ? [1, ...shown, last] : [1];
}
