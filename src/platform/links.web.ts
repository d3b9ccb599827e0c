import { openAuthSessionAsync } from 'expo-web-browser';

const LINK_EVENT = 'velmor:url';

/** Noted while the app loads: the navigator soon writes its own address over it. */
const launchUrl = globalThis.location?.href ?? null;

/** In a browser the page's own address is the one that opened the app. */
export async function getLaunchUrl(): Promise<string | null> {
  return launchUrl;
}

export function mayOpenAt(path: string): boolean {
  return window.location.pathname === path;
}

/**
 * A browser doesn't hand addresses to an open page. Tests and the console can:
 * `dispatchEvent(new CustomEvent('velmor:url', { detail: 'velmor-app:///buy' }))`.
 */
export function onUrl(listener: (url: string) => void): () => void {
  const handle = (event: Event) => {
    if (event instanceof CustomEvent && typeof event.detail === 'string') listener(event.detail);
  };
  window.addEventListener(LINK_EVENT, handle);
  return () => window.removeEventListener(LINK_EVENT, handle);
}

export async function canOpenUrl(url: string): Promise<boolean> {
  return /^(https?|mailto|tel|fax):/i.test(url);
}

export async function openUrl(url: string): Promise<void> {
  await openBrowser(url, { newWindow: /^https?:/i.test(url) });
}

/** A new window gets no hold of this one. */
export async function openBrowser(url: string, options?: { newWindow?: boolean }): Promise<void> {
  if (options?.newWindow === false) window.location.assign(url);
  else window.open(url, '_blank', 'noopener,noreferrer');
}

/** Call it right at a press: browsers take a later window for an advertisement. */
export async function openBrowserSession(url: string, returnAddress: string): Promise<boolean> {
  const { type } = await openAuthSessionAsync(url, returnAddress);
  return type === 'success';
}

export function getAppAddress(path: string): string {
  return window.location.origin + path;
}
