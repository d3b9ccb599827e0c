import { OrvSignInException, OrvSignUpException } from '../../errors';
import { failureCode } from '../forms/failureCode';

/** Whether a request that needs the right password had it. Fails when nobody can tell. */
export async function isRight(request: Promise<unknown>): Promise<boolean> {
  try {
    await request;
    return true;
  } catch (error) {
    const code = failureCode(error);
    if (code === OrvSignInException.notAuthorized) return false;
    // It was right, but mustn't be set again.
    if (code === OrvSignUpException.passwordAlreadyUsedCode) return true;
    throw error;
  }
}
