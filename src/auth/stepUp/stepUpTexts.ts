/*
 * Turns the error codes carried as messages into translation keys, with one table for sending a
 * code and one for checking it. What a table lacks gets its fallback, so callers always have
 * something to show.
 */
import { translationKeys } from '../i18n/authI18n';
import { StepUpErrors } from './stepUpErrors';

const {
  instructionsStep,
  enterCodeStep,
  default: unknown,
} = translationKeys.auth.authKeys.errorMessages.stepUp;

/**
 * EXPIRED_VERIFICATION_CODE, which a 401 gives here too, has no entry and gets the general text.
 */
const startFailures: { [code: string]: string } = {
  [StepUpErrors.REQUEST_TIMEOUT]: instructionsStep.requestTimeoutError,
  [StepUpErrors.TOO_MANY_ATTEMPTS]: instructionsStep.tooManyAttempts,
  [StepUpErrors.LIMIT_EXCEEDED]: instructionsStep.limitExceeded,
  [StepUpErrors.INVALID_REQUEST]: instructionsStep.invalidRequest,
  [StepUpErrors.SERVER_ERROR]: instructionsStep.serverError,
  [StepUpErrors.UNKNOWN_SERVER_ERROR]: instructionsStep.unknownServerError,
  [StepUpErrors.NETWORK_ERROR]: instructionsStep.networkError,
};

/**
 * INVALID_VERIFICATION_CODE needs no entry, being what the fallback says.
 */
const codeFailures: { [code: string]: string } = {
  [StepUpErrors.TOO_MANY_ATTEMPTS]: enterCodeStep.tooManyAttempts,
  [StepUpErrors.EXPIRED_VERIFICATION_CODE]: enterCodeStep.expiredCode,
  [StepUpErrors.REQUEST_TIMEOUT]: enterCodeStep.requestTimeoutError,
};

/**
 * Anything thrown that isn't an `Error` gives an empty code, which matches no entry.
 */
const codeOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** The key of what to say when no code could be sent. */
export function getStartFailureText(error: unknown): string {
  return startFailures[codeOf(error)] ?? unknown;
}

/** The key of what to say of a refused code. */
export function getCodeFailureText(error: unknown): string {
  return codeFailures[codeOf(error)] ?? enterCodeStep.invalidCode;
}

export function isTooManyAttempts(error: unknown): boolean {
  return codeOf(error) === StepUpErrors.TOO_MANY_ATTEMPTS;
}
