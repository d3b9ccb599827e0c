import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { env } from '../../config/env';
import { followSession } from '../../platform/identity/sessionEntries';
import { secureStorage } from '../../platform/secureStorage';
import { getFailureMessage, logFailure } from './failures';

/** What analytics is told of a failed reply. */
export interface ApiErrorReport {
  message: string;
  status: number;
  url?: string;
  method?: string;
}

/** What the client needs of the rooms above it. */
export interface ApiClientServices {
  /** Renews the session, stores its tokens and gives the new id token, or nothing. */
  refreshIdToken(): Promise<string | undefined | null>;
  signOut(): Promise<unknown>;
  trackError(report: ApiErrorReport): void;
}

const REQUEST_TIME_LIMIT_MS = 30_000;

/** A header that never leaves the app: it asks for the access token in place of the id token. */
const ACCESS_TOKEN_FLAG = 'useAccessToken';

/** Names the auction house to its services. */
export const tenantHeader = { company_id: env.header.company_id };
export const withTenant = { headers: tenantHeader };

let services: ApiClientServices | undefined;

/** Called once at start-up, before the first request. */
export function configureApiClient(given: ApiClientServices): void {
  services = given;
}

/** The one HTTP client of the app. It fails for every status outside 200 to 299. */
export const apiClient = axios.create({
  timeout: REQUEST_TIME_LIMIT_MS,
  headers: { 'Content-Type': 'application/json' },
});

/** Tokens are stored as JSON text. One that can't be read is as good as none. */
async function readToken(key: 'token' | 'accessToken'): Promise<string | undefined> {
  const text = await secureStorage.getItem(key);
  if (!text) return undefined;
  try {
    const token: unknown = JSON.parse(text);
    return typeof token === 'string' && token !== '' ? token : undefined;
  } catch {
    return undefined;
  }
}

async function isIdTokenExpired(): Promise<boolean> {
  const [token, expiry] = await Promise.all([
    secureStorage.getItem('token'),
    secureStorage.getItem('tokenExpiryTime'),
  ]);
  if (!token || !expiry || expiry === '0') return false;
  return Number(expiry) < Math.floor(Date.now() / 1000);
}

async function getIdToken(): Promise<string | undefined> {
  if (!(await isIdTokenExpired())) return readToken('token');
  console.log('cached token is expired');
  return (await services?.refreshIdToken()) ?? undefined;
}

/** A request with what its refusal will need to know. */
interface SentRequest extends InternalAxiosRequestConfig {
  wantsAccessToken?: boolean;
  isRepeated?: boolean;
  /** Whether the session that it was sent in still lasts. */
  isOfSession?: () => boolean;
}

async function addToken(request: SentRequest): Promise<SentRequest> {
  const { headers } = request;
  const wantsAccessToken =
    request.wantsAccessToken ?? String(headers.get(ACCESS_TOKEN_FLAG)) === 'true';
  headers.delete(ACCESS_TOKEN_FLAG);
  request.wantsAccessToken = wantsAccessToken;
  request.isOfSession = followSession();
  const token = wantsAccessToken ? await readToken('accessToken') : await getIdToken();
  if (token) headers.set('Authorization', token);
  else headers.delete('Authorization');
  return request;
}

/** No service answers with a web page. A page comes from something in between: a hotspot, a proxy. */
function rejectWebPage(response: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { data, config, request } = response;
  if (typeof data !== 'string' || !/^\s*<(!doctype|html)/i.test(data)) return response;
  const { ERR_BAD_RESPONSE } = AxiosError;
  throw new AxiosError('The reply is a web page', ERR_BAD_RESPONSE, config, request, response);
}

/** Whether the session holds another token than the one that was refused. */
async function hasNewerToken({ headers, wantsAccessToken }: SentRequest): Promise<boolean> {
  const idToken = await services?.refreshIdToken();
  const token = wantsAccessToken ? await readToken('accessToken') : idToken;
  return Boolean(token) && token !== headers.get('Authorization');
}

async function handleFailure(error: AxiosError): Promise<AxiosResponse<unknown>> {
  const { response } = error;
  const request: SentRequest | undefined = error.config;
  // Whoever has signed in since has nothing to do with it.
  const isRefused = response?.status === 401 && request?.isOfSession?.() !== false;
  // A token can run out on the way, or by a clock that is ahead of ours.
  if (isRefused && request && !request.isRepeated && (await hasNewerToken(request))) {
    const again: SentRequest = { ...request, isRepeated: true };
    return apiClient.request(again);
  }
  if (response) {
    services?.trackError({
      message: getFailureMessage(error) ?? '',
      status: response.status,
      url: request?.url,
      method: request?.method,
    });
  }
  if (isRefused) {
    await services?.signOut().catch((failure: unknown) => logFailure('logout Error', failure));
  }
  throw error;
}

apiClient.interceptors.request.use(addToken);
apiClient.interceptors.response.use(rejectWebPage, handleFailure);
