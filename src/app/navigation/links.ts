import { env } from '../../config/env';

export const APP_SCHEME = 'velmor-app://';

/** What a link carries behind its path. A key given twice has the list of its values. */
export type QueryParams = Record<string, string | string[]>;

export interface ParsedLink {
  /** The path's words, as they stand in the link; an empty path has one empty word. */
  segments: string[];
  query: QueryParams;
  /** What stands behind "#", if anything does. */
  fragment?: string;
}

const SESSION_TOKENS = /([?&])(?:(?:accessToken|idToken)=[^&#]*(?:&|(?=#|$)))+/g;
const SECRETS = /([?&#](?:code|state|[^=&#]*token)=)[^&#]*/gi;

function decode(text: string): string {
  try {
    return decodeURIComponent(text.replace(/\+/g, ' '));
  } catch {
    return text;
  }
}

function parseQuery(text: string): QueryParams {
  const query = new Map<string, QueryParams[string]>();
  for (const pair of text.split('&')) {
    if (!pair) continue;
    const equals = pair.indexOf('=');
    const key = decode(equals < 0 ? pair : pair.slice(0, equals));
    const value = equals < 0 ? '' : decode(pair.slice(equals + 1));
    const earlier = query.get(key);
    query.set(key, earlier === undefined ? value : [earlier, value].flat());
  }
  return Object.fromEntries(query);
}

/** Tokens of another session have no business in this one: they are dropped on arrival. */
export function withoutTokens(url: string): string {
  return url.replace(SESSION_TOKENS, '$1').replace(/[?&](?=#|$)/, '');
}

/**
 * Takes a link apart. In a link of the app's own scheme the first word belongs to the path only
 * when three slashes stand before it; after two it is the host.
 */
export function parseLink(url: string): ParsedLink {
  const [withoutFragment = '', fragment] = withoutTokens(url).split('#');
  const queryStart = withoutFragment.indexOf('?');
  const bare = queryStart < 0 ? withoutFragment : withoutFragment.slice(0, queryStart);
  const query = queryStart < 0 ? '' : withoutFragment.slice(queryStart + 1);
  const path = bare.replace(/^[a-z][a-z\d+.-]*:(\/\/[^/]*)?/i, '');
  return {
    segments: path.replace(/^\//, '').replace(/\/$/, '').split('/'),
    query: parseQuery(query),
    ...(fragment && { fragment }),
  };
}

/** The site's own host, and the one that this page came from if the app runs in a browser. */
const ownHosts = [findHost(env.envURL), globalThis.location?.host];

function findHost(url: string): string | undefined {
  return /^https?:\/\/([^/?#]*)/i.exec(url)?.[1]?.toLowerCase();
}

/** Other hosts have the same paths for pages of their own. */
export function isForeign(url: string): boolean {
  const host = findHost(url);
  return host !== undefined && !ownHosts.includes(host);
}

/** The link as a log may show it. */
export function maskLink(url: string): string {
  return url.replace(SECRETS, '$1***');
}
