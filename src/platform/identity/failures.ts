/** A failure as the identity service names it. */
export class IdentityFailure extends Error {
  readonly code: string;

  constructor(exception: string, message: string) {
    super(message);
    this.name = exception;
    this.code = exception;
  }
}

const NO_ANSWER = 'NoAnswerException';

export const noAnswer = () => new IdentityFailure(NO_ANSWER, 'A network error has occurred.');

/** Whether the service may have done what it was asked for, though the request failed. */
export function isUnanswered(error: unknown): boolean {
  return error instanceof IdentityFailure && error.code === NO_ANSWER;
}
