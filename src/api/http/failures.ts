import { isAxiosError } from 'axios';

/** The status of the reply behind a failure, or nothing when no server answered. */
export function getFailureStatus(error: unknown): number | undefined {
  return isAxiosError(error) ? error.response?.status : undefined;
}

/** The body of the reply behind a failure, or nothing when no server answered. */
export function getFailureBody(error: unknown): unknown {
  return isAxiosError(error) ? error.response?.data : undefined;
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

const failedAnswers = new WeakSet<object>();

/** Marks the empty answer that stands in for one that never came, or that can't be read. */
export function asFailed<Answer>(answer: Answer): Answer {
  if (typeof answer === 'object' && answer !== null) failedAnswers.add(answer);
  return answer;
}

/**
 * Whether an answer only stands in for a missing one. Its fields don't tell: a user without orders
 * has an empty list, too.
 */
export function hasFailed(answer: unknown): boolean {
  return typeof answer === 'object' && answer !== null && failedAnswers.has(answer);
}
