/** The exceptions of the identity service that this one can answer with. */
export type ExceptionName =
  | 'CodeMismatchException'
  | 'ExpiredCodeException'
  | 'InvalidParameterException'
  | 'InvalidPasswordException'
  | 'LimitExceededException'
  | 'NotAuthorizedException'
  | 'PasswordHistoryPolicyViolationException'
  | 'PasswordResetRequiredException'
  | 'ResourceNotFoundException'
  | 'UserLambdaValidationException'
  | 'UserNotConfirmedException'
  | 'UserNotFoundException'
  | 'UsernameExistsException';

/** An operation of the identity service that was refused; the app reads the exception's name. */
export class Refusal extends Error {
  constructor(
    readonly exception: ExceptionName,
    message: string,
  ) {
    super(message);
  }
}

export function invalidParameter(message: string): Refusal {
  return new Refusal('InvalidParameterException', message);
}

/** The same answer for an unknown address and a wrong password, so that neither gives the other away. */
export function wrongPassword(): Refusal {
  return new Refusal('NotAuthorizedException', 'Incorrect username or password.');
}
