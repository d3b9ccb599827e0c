/*
 * Checks that a browser's text passes exactly the expected tests, in the order the detector
 * returns them.
 */
import { UseMobileDetect } from './mobileDetect';

test.each([
  ['Mozilla/5.0 (Linux; android 14)', ['isAndroid', 'isMobile']],
  ['Mozilla/5.0 (iPad; CPU OS 17_0)', ['isIos', 'isMobile']],
  ['Opera/9.80 (J2ME/MIDP; Opera Mini/9.80)', ['isMobile']],
  ['Mozilla/5.0 (X11; Linux x86_64)', ['isDesktop']],
  [undefined, ['isSSR']],
])('%p is recognised as %j', (userAgent, expected) => {
  // `configurable` lets the next case define `navigator` again; without a text the detector falls
  // back to its own.
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent }, configurable: true });
  const kinds = Object.entries(UseMobileDetect()).filter(([, test]) => test());
  expect(kinds.map(([kind]) => kind)).toEqual(expected);
});
