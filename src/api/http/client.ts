import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { env } from '../../config/env';
import { noteServiceTime } from '../../platform/clock';
import { followSession } from '../../platform/identity/sessionEntries';
import { secureStorage } from '../../platform/secureStorage';
import { noteReply } from '../../utils/lotNews';
import { withTimeLimit } from '../../utils/withTimeLimit';
import { getFailureMessage, logFailure, NEVER_SENT } from './failures';

/** What analytics is told of a failed reply. */
export interface ApiErrorReport {
  message: string;
  status: number;
  url?: string;
  method?: string;
}

/** What the client needs of the rooms above it. */
export interface ApiClientServices {
  /**
   * Renews the session if need be, stores its tokens and gives the id token, or nothing when the
   * session has ended. It fails when the identity service doesn't tell.
   */
  refreshIdToken(): Promise<string | undefined>;
  signOut(): Promise<unknown>;
  trackError(report: ApiErrorReport): void;
}

const REQUEST_TIME_LIMIT_MS = 30_000;

const GUEST_PATIENCE_MS = 3_000;

/**
 * What guests may ask too, with how long it waits for a new token: after that, it goes out without
 * one. Everything else needs the token.
 */
const openToGuests = new Map<string | undefined, number>([
  // The app shows nothing before it is answered.
  [env.api.compatibility.url, 0],
  [env.api.lots.url, GUEST_PATIENCE_MS],
  [env.api.lots_v2.url, GUEST_PATIENCE_MS],
  [env.api.auctions.url, GUEST_PATIENCE_MS],
  [env.api.carouselImages, GUEST_PATIENCE_MS],
]);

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

/**
 * Services send `null` for what is missing: such a field goes, and so does such a record of a list.
 * Only a lot whose `vaultable` is `null` says something by it: it can't go to the vault.
 */
function dropNulls(name: string, value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((item) => item !== undefined);
  if (value === null) return name === 'vaultable' ? false : undefined;
  return value;
}

/** The one HTTP client of the app. It fails for every status outside 200 to 299. */
export const apiClient = axios.create({
  timeout: REQUEST_TIME_LIMIT_MS,
  headers: { 'Content-Type': 'application/json' },
  parseReviver: dropNulls,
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

/** A request with what its refusal will need to know. */
interface SentRequest extends InternalAxiosRequestConfig {
  wantsAccessToken?: boolean;
  isRepeated?: boolean;
  /** Whether the session that it was sent in still lasts. */
  isOfSession?: () => boolean;
  sentAt?: number;
}

async function renewIdToken(request: SentRequest): Promise<string | undefined> {
  console.log('cached token is expired');
  const renewal = services?.refreshIdToken() ?? Promise.resolve(undefined);
  const patience = openToGuests.get(request.url);
  if (patience !== undefined) return withTimeLimit(renewal, patience).catch(() => undefined);
  return renewal.catch(() => {
    // The session may well last. A request without its token would be refused, and end it.
    throw new AxiosError('Network Error', NEVER_SENT, request);
  });
}

async function getIdToken(request: SentRequest): Promise<string | undefined> {
  return (await isIdTokenExpired()) ? renewIdToken(request) : readToken('token');
}

async function addToken(request: SentRequest): Promise<SentRequest> {
  const { headers } = request;
  const wantsAccessToken =
    request.wantsAccessToken ?? String(headers.get(ACCESS_TOKEN_FLAG)) === 'true';
  headers.delete(ACCESS_TOKEN_FLAG);
  request.wantsAccessToken = wantsAccessToken;
  request.isOfSession = followSession();
  const token = wantsAccessToken ? await readToken('accessToken') : await getIdToken(request);
  if (token) headers.set('Authorization', token);
  else headers.delete('Authorization');
  request.sentAt = Date.now();
  return request;
}

/** No service answers with a web page. A page comes from something in between: a hotspot, a proxy. */
function rejectWebPage(response: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { data, config, request } = response;
  if (typeof data !== 'string' || !/^\s*<(!doctype|html)/i.test(data)) return response;
  const { ERR_BAD_RESPONSE } = AxiosError;
  throw new AxiosError('The reply is a web page', ERR_BAD_RESPONSE, config, request, response);
}

/** Whether the session holds another token than the one that was refused. Fails when nobody knows. */
async function hasNewerToken({ headers, wantsAccessToken }: SentRequest): Promise<boolean> {
  const idToken = await services?.refreshIdToken();
  const token = wantsAccessToken ? await readToken('accessToken') : idToken;
  return Boolean(token) && token !== headers.get('Authorization');
}

/**
 * A refused token ends the session. One that ran out on the way, or by a clock that is ahead of ours,
 * doesn't: there is a newer one, or the identity service has to be asked for it another time.
 */
async function judgeRefusal(request: SentRequest | undefined): Promise<'repeat' | 'end' | 'keep'> {
  if (!request || request.isRepeated) return 'end';
  try {
    return (await hasNewerToken(request)) ? 'repeat' : 'end';
  } catch {
    return 'keep';
  }
}

/** Answers to a POST are never kept on their way, so that they tell the time of now. */
function noteTime(response: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { method, sentAt }: SentRequest = response.config;
  if (method === 'post' && sentAt !== undefined) {
    noteServiceTime(response.headers.date, { sentAt, answeredAt: Date.now() });
  }
  return response;
}

/** Live messages about its lots may have come before a reply. */
function noteLots(response: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { sentAt = 0 }: SentRequest = response.config;
  noteReply(response.data, sentAt);
  return response;
}

async function handleFailure(error: AxiosError): Promise<AxiosResponse<unknown>> {
  const { response } = error;
  const request: SentRequest | undefined = error.config;
  // Whoever has signed in since has nothing to do with it.
  const isRefused = response?.status === 401 && request?.isOfSession?.() !== false;
  const judgement = isRefused ? await judgeRefusal(request) : 'keep';
  if (request && judgement === 'repeat') {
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
  if (judgement === 'end') {
    await services?.signOut().catch((failure: unknown) => logFailure('logout Error', failure));
  }
  throw error;
}

apiClient.interceptors.request.use(addToken);
apiClient.interceptors.response.use(rejectWebPage, handleFailure);
apiClient.interceptors.response.use(noteTime);
apiClient.interceptors.response.use(noteLots);
