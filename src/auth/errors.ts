/** Exceptions of the identity service, as the `code` of its failures names them. */
export const OrvSignInException = {
  reset: 'PasswordResetRequiredException',
  userExists: 'UsernameExistsException',
  invalidCode: 'ExpiredCodeException',
  unconfirmed: 'UserNotConfirmedException',
  notAuthorized: 'NotAuthorizedException',
  lambdaValidation: 'UserLambdaValidationException',
} as const;

/**
 * `expiredCode` holds the same string as `invalidCode` in `OrvSignInException`, so the string
 * alone doesn't say which table it was taken from.
 */
export const OrvSignUpException = {
  mismatchCode: 'CodeMismatchException',
  expiredCode: 'ExpiredCodeException',
  passwordAlreadyUsedCode: 'PasswordHistoryPolicyViolationException',
} as const;

/**
 * A phrase with blanks, unlike the exception names above, so it matches none of them.
 */
export const PasswordResetError = { resetFailed: 'Password Reset Failed' } as const;

/**
 * Keeps an address without an account apart from a check that itself failed.
 */
export const UserStatusError = {
  emailDoesNotExist: 'Email Not Found',
  emailCheckFailed: 'User Status Failed',
} as const;

/**
 * The keys are those of `pexaSSO.createAccount` in the error messages.
 */
export const CreatePexaVelmorAccountError = {
  default: 'DEFAULT',
  userAlreadyExist: 'USER_ALREADY_EXIST',
} as const;

/**
 * `unknownError` has the same value as its namesake in `VerificationCodeError`.
 */
export const PexaVelmorUserStatusError = {
  userNotAuthenticated: 'USER_NOT_AUTHENTICATED',
  unknownError: 'UNKNOWN_ERROR',
} as const;

/** Why a code could not be sent or was refused. */
export const VerificationCodeError = {
  requestTimeout: 'REQUEST_TIMEOUT',
  tooManyAttempts: 'TOO_MANY_ATTEMPTS',
  invalidVerificationCode: 'INVALID_VERIFICATION_CODE',
  expiredVerificationCode: 'EXPIRED_VERIFICATION_CODE',
  networkError: 'NETWORK_ERROR',
  serverError: 'SERVER_ERROR',
  limitExceeded: 'LIMIT_EXCEEDED',
  invalidRequest: 'INVALID_REQUEST',
  unknownServerError: 'UNKNOWN_SERVER_ERROR',
  unknownError: 'UNKNOWN_ERROR',
} as const;
