/** A failure as the identity service names it. */
export class IdentityFailure extends Error {
  readonly code: string;

  constructor(exception: string, message: string) {
    super(message);
    this.name = exception;
    this.code = exception;
  }
}
