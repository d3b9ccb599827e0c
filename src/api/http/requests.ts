import type { AxiosResponse } from 'axios';
import { isRecord, type Reply } from '../normalizers/reply';
import { asFailed, getRefusalBody, logFailure, wasRefused } from './failures';

export type ReplyHeaders = Record<string, unknown>;

const underWay = new Set<Promise<unknown>>();

/** Settles when the answers that are under way by now have come or failed. */
export const whenAnswered = () => Promise.allSettled(underWay);

/** Gives the answer as it is, and lets others wait for it. */
export function announce<T>(answer: Promise<T>): Promise<T> {
  const end = () => underWay.delete(answer);
  underWay.add(answer);
  answer.then(end, end);
  return answer;
}

/**
 * Sends a request and normalizes its reply. A failure is logged, and normalized like a missing
 * reply: callers get the same shape in every case, and `toOutcome` tells them what it is.
 */
export async function load<T>(
  name: string,
  send: () => Promise<AxiosResponse<unknown>>,
  normalize: (data?: unknown, headers?: ReplyHeaders) => T,
): Promise<T> {
  try {
    const { data, headers, status } = await announce(send());
    const answer = normalize(data, headers);
    // The services speak JSON: a text is a reply that broke off, or is no reply of theirs.
    const isReadable = typeof data !== 'string' || status === 204;
    return isReadable ? answer : asFailed(answer);
  } catch (error) {
    logFailure(name, error);
    return asFailed(normalize());
  }
}

/**
 * Sends what must not go out twice: money, a purchase, an offer. `toOutcome` tells a refusal from a
 * lost answer, after which it may have been carried out all the same. What a refusal says is
 * normalized by itself, so that it never reads as a success.
 */
export async function submit<T>(
  name: string,
  send: () => Promise<AxiosResponse<unknown>>,
  normalize: (data: Reply) => T,
  normalizeRefusal: (body: Reply) => T,
): Promise<T> {
  try {
    const { data } = await send();
    return isRecord(data) ? normalize(data) : asFailed(normalizeRefusal({}));
  } catch (error) {
    logFailure(name, error);
    const body = getRefusalBody(error);
    const answer = normalizeRefusal(isRecord(body) ? body : {});
    return asFailed(answer, wasRefused(error) ? 'refused' : 'unanswered');
  }
}

/**
 * Sends a change that may go out again. It counts as done for every status that the client lets pass,
 * or just for one.
 */
export async function save(
  name: string,
  send: () => Promise<AxiosResponse<unknown>>,
  onlyStatus?: number,
): Promise<{ success: boolean }> {
  try {
    const { status } = await send();
    return { success: onlyStatus === undefined || status === onlyStatus };
  } catch (error) {
    logFailure(name, error);
    return { success: false };
  }
}

/**
 * An id or slug as one segment of a path. They come from links too, so "../x" must not lead to
 * another service; dots alone can't be encoded.
 */
export function toPathSegment(id: string | number): string {
  const text = String(id);
  if (text === '' || text === '.' || text === '..') throw new Error('Not an id');
  return encodeURIComponent(text);
}
