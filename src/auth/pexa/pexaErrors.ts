import { isAxiosError } from 'axios';
import { getFailureStatus } from '../../api/http/failures';
import { CreatePexaVelmorAccountError, VerificationCodeError } from '../errors';

/** Markers that the user pool's triggers put into their messages. */
const triggerErrors: [marker: string, code: string][] = [
  ['TOO_MANY_ATTEMPTS_ERROR', VerificationCodeError.tooManyAttempts],
  ['RATE_LIMIT_EXCEEDED_ERROR', VerificationCodeError.limitExceeded],
];

/** Why linking failed, as one of the `VerificationCodeError` codes. */
export function mapVerifyPexaLinkToError(error: unknown): string {
  if (!(error instanceof Error)) return VerificationCodeError.networkError;
  switch (error.name) {
    case 'NotAuthorizedException':
      return VerificationCodeError.expiredVerificationCode;
    case 'InvalidCodeException':
      return VerificationCodeError.invalidVerificationCode;
    case 'UserLambdaValidationException': {
      const found = triggerErrors.find(([marker]) => error.message.includes(marker));
      return found?.[1] ?? VerificationCodeError.unknownError;
    }
    default:
      return VerificationCodeError.networkError;
  }
}

/** A refused creation as one of the `CreatePexaVelmorAccountError` codes; others stay as they are. */
export function mapCreationError(error: unknown): unknown {
  if (!isAxiosError(error)) return error;
  const { userAlreadyExist, default: other } = CreatePexaVelmorAccountError;
  const failure = new Error(getFailureStatus(error) === 400 ? userAlreadyExist : other);
  failure.name = 'CreatePexaVelmorAccountError';
  return failure;
}
