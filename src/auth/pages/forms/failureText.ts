import { isAxiosError } from 'axios';
import { getFailureMessage } from '../../../api/http/failures';
import { authI18n, translationKeys } from '../../i18n/authI18n';

/**
 * What to tell the user: the identity service's own words, but not those of the HTTP client, or of
 * whatever reads a web page in place of an answer.
 */
export function failureText(error: unknown): string {
  const isOfService = !isAxiosError(error) && !(error instanceof SyntaxError);
  const message = isOfService ? getFailureMessage(error) : undefined;
  return message ?? authI18n.string(translationKeys.auth.authKeys.errorMessages.commonAWSError);
}
