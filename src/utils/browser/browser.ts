/**
 * What only a browser has. The phone has no document: there every function does nothing and every
 * test answers false.
 */
export function checkForDom(): boolean {
  // `typeof` doesn't throw on a name that was never declared, as reading `document` directly
  // would.
  return typeof document !== 'undefined';
}

type Handler = (event: Event) => void;

export function addEventListener(target: EventTarget, event: string, handler: Handler): void {
  if (checkForDom()) target.addEventListener(event, handler);
}

export function removeEventListener(target: EventTarget, event: string, handler: Handler): void {
  // The browser removes a listener only when event name and function are the same as when it was
  // added, so callers must keep their handler.
  if (checkForDom()) target.removeEventListener(event, handler);
}

export function checkForMouseEnter(element: EventTarget, handler: Handler): void {
  addEventListener(element, 'mouseenter', handler);
}

export function checkForMouseLeave(element: EventTarget, handler: Handler): void {
  addEventListener(element, 'mouseleave', handler);
}

/** Hears presses outside of an element, such as an open picker. Returns how to stop. */
export function outsideElementMouseClick(element: Node, handler: Handler): () => void {
  if (!checkForDom()) return () => undefined;
  const onPress: Handler = (event) => {
    // `contains` is also true for the element itself. A target that is no `Node`, such as the
    // window, counts as outside.
    if (!(event.target instanceof Node && element.contains(event.target))) handler(event);
  };
  document.addEventListener('mousedown', onPress);
  return () => document.removeEventListener('mousedown', onPress);
}

export function checkForSafariBrowser(): boolean {
  // Chrome and Android browsers name Safari in their text too, so the lookahead first rejects a
  // text with one of those names anywhere in it.
  return checkForDom() && /^(?!.*(chrome|chromium|android)).*safari/i.test(navigator.userAgent);
}

export function isInternetExplorer(): boolean {
  return checkForDom() && navigator.userAgent.includes('Trident');
}

export function setOrvDataToLocalStorage(key: string, value: string): void {
  if (checkForDom()) localStorage.setItem(key, value);
}

export function getOrvDataFromLocalStorage(key: string): string | undefined {
  // A missing key gives null in the browser and becomes undefined here; a stored empty string
  // stays as it is.
  return checkForDom() ? (localStorage.getItem(key) ?? undefined) : undefined;
}

export function removeOrvDataFromLocalStorage(key: string): void {
  if (checkForDom()) localStorage.removeItem(key);
}
