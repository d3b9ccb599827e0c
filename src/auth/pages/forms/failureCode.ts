import { OrvSignUpException } from '../../errors';

/** The identity service's name for what went wrong, if it was the one to refuse. */
export function failureCode(error: unknown): string | undefined {
  const code = (error as { code?: unknown } | null | undefined)?.code;
  return typeof code === 'string' ? code : undefined;
}

/** Whether an e-mailed code was the wrong one, or came too late. */
export function isCodeRefused(error: unknown): boolean {
  const code = failureCode(error);
  return code === OrvSignUpException.expiredCode || code === OrvSignUpException.mismatchCode;
}
