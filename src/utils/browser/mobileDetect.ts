/** Stands in for the browser's own text where there is no browser. */
const NO_BROWSER = 'SSR';

/** Tells by the browser's text about itself what kind of device it runs on. */
export function UseMobileDetect() {
  const userAgent = globalThis.navigator?.userAgent ?? NO_BROWSER;
  const isAndroid = () => /Android/i.test(userAgent);
  const isIos = () => /iPhone|iPad|iPod/i.test(userAgent);
  const isSSR = () => /SSR/i.test(userAgent);
  const isMobile = () => isAndroid() || isIos() || /Opera Mini|IEMobile/i.test(userAgent);
  const isDesktop = () => !isMobile() && !isSSR();
  return { isAndroid, isIos, isSSR, isMobile, isDesktop };
}
