/*
 * Checks the exact widths at which the wide layouts begin.
 */
import {
  checkForDesktopWidth,
  getRowLayoutWidth,
  isDesktopWidth,
  navBarBreakpointCheck,
} from './width';

test.each([
  [checkForDesktopWidth, 767],
  [navBarBreakpointCheck, 1095],
  [isDesktopWidth, 1366],
])('%p begins at a width of %p', (isWide, width) => {
  expect([width - 1, width].map(isWide)).toEqual([false, true]);
});

// A row needs 620 beside its column: 920 - 300 just reaches it, while 919 - 300 = 619 caps the
// width at 766.
test.each([
  [767, 0, true],
  [766, 0, false],
  [919, 300, false],
  [920, 300, true],
])('in a window of %i, a row beside a column of %i is wide: %s', (width, column, isWide) => {
  expect(checkForDesktopWidth(getRowLayoutWidth(width, column))).toBe(isWide);
});
