import { checkForDesktopWidth, isDesktopWidth, navBarBreakpointCheck } from './width';

test.each([
  [checkForDesktopWidth, 767],
  [navBarBreakpointCheck, 1095],
  [isDesktopWidth, 1366],
])('%p begins at a width of %p', (isWide, width) => {
  expect([width - 1, width].map(isWide)).toEqual([false, true]);
});
