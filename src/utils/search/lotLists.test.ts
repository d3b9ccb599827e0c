/*
 * Checks which of a lot's prices getLotPrice picks for each status and view.
 */
import { getLotPrice } from './lotLists';

// A current price of 0 counts as none, so the auction view falls back to 50; the marketplace view
// ignores minPrice.
test.each([
  [{ lotStatus: 'COMPLETED_SOLD', finalPrice: 1200, currentPrice: 1100, view: 'auction' }, 1200],
  [{ lotStatus: 'LIVE', finalPrice: 1200, currentPrice: 1100, view: 'auction' }, 1100],
  [{ lotStatus: 'COMPLETED_UNSOLD', currentPrice: 0, minPrice: 50, view: 'auction' }, 50],
  [{ lotStatus: 'PREVIEW', minPrice: 50, view: 'marketplace' }, undefined],
  [{ lotStatus: 'PREVIEW', currentPrice: 80, minPrice: 50, view: 'marketplace' }, 80],
  [{ lotStatus: 'LIVE', currentPrice: 80 }, undefined],
] as const)('%j costs %p', (lot, price) => {
  expect(getLotPrice(lot)).toBe(price);
});
