const APP = 'velmor-app://';
const SIGN_IN_RETURNS = new Set(['/signInPexaRedirect']);
const SIGN_OUT_RETURNS = new Set(['/login-redirect/logout', '/login-redirect/signin-pexa']);

/**
 * Whether the hosted pages may send somebody to an address: the app itself, or its browser build on
 * the house's own host, where the bundler serves it from another port.
 */
function isRegistered(address: string, paths: Set<string>, origin: string): boolean {
  if (!URL.canParse(address)) return false;
  const url = new URL(address);
  if (url.search || url.hash || url.username || url.password || !paths.has(url.pathname)) {
    return false;
  }
  if (url.protocol === 'http:' || url.protocol === 'https:') {
    return url.hostname === new URL(origin).hostname;
  }
  return address === APP + url.pathname;
}

export function isSignInReturn(address: string, origin: string): boolean {
  return isRegistered(address, SIGN_IN_RETURNS, origin);
}

export function isSignOutReturn(address: string, origin: string): boolean {
  return isRegistered(address, SIGN_OUT_RETURNS, origin);
}
