/*
 * Creates, changes, reads and deletes saved searches, with each call resolving to a status and
 * data instead of rejecting. ask sends the request and maps failures to one fixed result, and
 * urlOf builds the addresses. Deleting needs a second step, since it takes the status out of the
 * body that ask returned.
 */
import type { AxiosResponse } from 'axios';
import { env } from '../../config/env';
import type { SavedSearch } from '../../types/savedSearch';
import { apiClient } from '../http/client';
import { logFailure } from '../http/failures';
import { toPathSegment } from '../http/requests';
import { isRecord } from '../normalizers/reply';

/** Lists are empty where a single record would be: callers look at the status first. */
export interface SavedSearchResult<T> {
  /**
   * Missing only when the body of a deletion's reply holds no numeric status.
   */
  status?: number;
  data: T | never[];
}

async function ask<T>(
  name: string,
  send: () => Promise<AxiosResponse<unknown>>,
): Promise<SavedSearchResult<T>> {
  try {
    const { status, data } = await send();
    // Whatever isn't JSON arrives as text.
    if (typeof data === 'string' && data !== '') throw new Error('Not a saved search');
    // The cast checks nothing, so callers get the data as it came. Missing or empty data becomes
    // [], even for calls that expect a single record.
    return { status, data: (data as T | undefined | '') || [] };
  } catch (error) {
    logFailure(name, error);
    return { status: 500, data: [] };
  }
}

function urlOf(...path: string[]): string {
  // urlOf('user', 'a') gives the base address followed by /user/a, and urlOf() gives the base
  // alone.
  return [env.api.savedSearchAPI, ...path.map(toPathSegment)].join('/');
}

export function postSavedSearch(
  name: string,
  user_id: string,
  url: string,
  email_enabled: boolean,
  sms_enabled: boolean,
  icon?: string,
): Promise<SavedSearchResult<SavedSearch>> {
  const body = { name, user_id, url, email_enabled, sms_enabled, icon };
  return ask('postSavedSearch', () => apiClient.post(urlOf(), body));
}

/** Mind the order: here the SMS flag comes before the e-mail flag. */
export function putSavedSearch(
  savedSearchId: string,
  name: string,
  user_id: string,
  url: string,
  sms_enabled: boolean,
  email_enabled: boolean,
  icon?: string,
): Promise<SavedSearchResult<SavedSearch>> {
  const body = { email_enabled, icon, name, sms_enabled, url, user_id };
  return ask('putSavedSearch', () => apiClient.put(urlOf(savedSearchId), body));
}

export function getSavedSearch(savedSearchId: string): Promise<SavedSearchResult<SavedSearch>> {
  return ask('getSavedSearch', () => apiClient.get(urlOf(savedSearchId)));
}

export function getSavedSearchList(userId: string): Promise<SavedSearchResult<SavedSearch[]>> {
  return ask('getSavedSearchList', () => apiClient.get(urlOf('user', userId)));
}

/** This call's status stands in the reply's body, not in the reply. */
export async function deleteSavedSearch(
  savedSearchId: string,
): Promise<SavedSearchResult<unknown>> {
  const { status, data } = await ask<unknown>('deleteSavedSearch', () =>
    apiClient.delete(urlOf(savedSearchId)),
  );
  // ask's own failure result has no body to look into, so it is passed on before the unpacking
  // below, which would lose its status.
  if (status === 500) return { status, data: [] };
  const body = isRecord(data) ? data : {};
  // With a body of { status: 404 } the result is 404 and [], even if the reply itself came with
  // 200.
  return {
    status: typeof body.status === 'number' ? body.status : undefined,
    data: body.data || [],
  };
}
