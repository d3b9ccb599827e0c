const SPLASH_ELEMENT = 'splash';

/** The page itself carries the launch screen and shows it until it is hidden. */
export function keepSplash(): void {}

export function hideSplash(): void {
  document.getElementById(SPLASH_ELEMENT)?.remove();
}
