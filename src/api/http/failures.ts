import { isAxiosError } from 'axios';
import { isObject } from '../../utils/objects';

/** The status of the reply behind a failure, or nothing when no server answered. */
export function getFailureStatus(error: unknown): number | undefined {
  return isAxiosError(error) ? error.response?.status : undefined;
}

/** The body of the reply behind a failure, or nothing when no server answered. */
export function getFailureBody(error: unknown): unknown {
  return isAxiosError(error) ? error.response?.data : undefined;
}

/** The code of a request that never left the device. */
export const NEVER_SENT = 'ERR_NEVER_SENT';

/**
 * Whether a request has surely come to nothing, mostly because a service has refused it. A status of
 * 500 or more is no refusal, whatever the body says, and neither is a web page in place of an answer:
 * the request may have been carried out.
 */
export function wasRefused(error: unknown): boolean {
  if (isAxiosError(error) && error.code === NEVER_SENT) return true;
  const status = getFailureStatus(error) ?? 500;
  return status >= 400 && status < 500;
}

/** What a service says against a request, if it has refused it. */
export function getRefusalBody(error: unknown): unknown {
  return wasRefused(error) ? getFailureBody(error) : undefined;
}

export function getFailureMessage(error: unknown): string | undefined {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message !== '' ? message : undefined;
}

/**
 * Writes a failure to the console: its message, status and code. Never the error itself, which
 * holds the request's headers and with them the user's token.
 */
export function logFailure(what: string, error: unknown): void {
  const code = (error as { code?: unknown } | null | undefined)?.code;
  const details = [getFailureStatus(error), typeof code === 'string' ? code : undefined].filter(
    (detail) => detail !== undefined,
  );
  const message = getFailureMessage(error) ?? 'no message';
  console.error(`${what}: ${message}${details.length > 0 ? ` (${details.join(', ')})` : ''}`);
}

/** Unanswered: nobody knows what is true. Refused: the service answered, but not with the data. */
type FailureReason = 'unanswered' | 'refused';

const failedAnswers = new WeakMap<object, FailureReason>();

/** Marks what stands in for an answer that never came or can't be read, or for a refusal. */
export function asFailed<Answer>(answer: Answer, reason: FailureReason = 'unanswered'): Answer {
  if (isObject(answer)) failedAnswers.set(answer, reason);
  return answer;
}

/** Whether an answer never came: what was sent may have been carried out all the same. */
export const isUnanswered = (answer: unknown) =>
  isObject(answer) && failedAnswers.get(answer) === 'unanswered';

/** What a call brought, or why it brought nothing. */
export type Outcome<Data> = { ok: true; data: Data } | { ok: false; reason: FailureReason };

/** Calls give answers of many shapes. Some tell a refusal by a status, some by `success`. */
function isRefusal({ statusCode = 200, success = true, body }: Record<string, unknown>): boolean {
  // Having no cards comes with the status of a refusal, but with the empty list, too.
  const isNone = Array.isArray(body) && body.length === 0;
  return !success || (statusCode !== 200 && !isNone);
}

/**
 * Tells the answer of any call from a failure. The answer's own fields don't: a call that failed
 * gives an empty list like a user who has no orders.
 */
export function toOutcome<Answer>(answer: Answer): Outcome<Answer> {
  if (!isObject(answer)) return { ok: true, data: answer };
  const reason = failedAnswers.get(answer) ?? (isRefusal(answer) ? 'refused' : undefined);
  return reason ? { ok: false, reason } : { ok: true, data: answer };
}
