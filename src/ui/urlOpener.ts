import { env } from '../config/env';
import { openBrowser, openUrl } from '../platform/links';

type LinkTarget =
  /** A page of the site: its path for the app's own routes, its address at the web site. */
  | { kind: 'site'; path: string; url: string }
  | { kind: 'web'; url: string }
  /** Mail, telephone and fax, which other apps of the device handle. */
  | { kind: 'system'; url: string };

const systemSchemes = ['mailto:', 'tel:', 'fax:'];

let openInApp = (_path: string): boolean => false;

/** The app hands in its router, which says whether it has the page and shows it if so. */
export function configureUrlOpener(options: { openInApp: (path: string) => boolean }) {
  openInApp = options.openInApp;
}

/**
 * What an address leads to. Addresses also come from servers, so every scheme but the known ones
 * leads nowhere.
 */
function resolveLink(address: string): LinkTarget | undefined {
  let url: URL;
  try {
    url = new URL(address, env.envURL);
  } catch {
    return undefined;
  }
  if (systemSchemes.includes(url.protocol)) return { kind: 'system', url: url.href };
  if (url.protocol !== 'https:' && url.protocol !== 'http:') return undefined;
  if (url.origin !== new URL(env.envURL).origin) return { kind: 'web', url: url.href };
  return { kind: 'site', path: url.pathname + url.search + url.hash, url: url.href };
}

/** What a browser may know of an address: pages of the site by their path, and nothing unsafe. */
export function getWebAddress(address?: string): string | undefined {
  const link = address ? resolveLink(address) : undefined;
  return link?.kind === 'site' ? link.path : link?.url;
}

/** Opens a page of the site or an outside address, in a window of its own for "_blank". */
async function openLink(address: string, target?: string): Promise<void> {
  const link = address ? resolveLink(address) : undefined;
  const newWindow = target === '_blank';
  try {
    if (!link) console.warn('An address that the app does not open was ignored');
    else if (link.kind === 'system') await openUrl(link.url);
    else if (link.kind === 'web' || newWindow || !openInApp(link.path))
      await openBrowser(link.url, { newWindow });
  } catch {
    console.warn('Nothing on this device could open the address');
  }
}

/** A press handler that opens the address. */
export function GoToURL(address: string, target?: string) {
  return () => {
    openLink(address, target);
  };
}
