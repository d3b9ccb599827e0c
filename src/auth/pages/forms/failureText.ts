import { isAxiosError } from 'axios';
import { getFailureMessage } from '../../../api/http/failures';
import { authI18n, translationKeys } from '../../i18n/authI18n';

/** What to tell the user: the identity service's own words, but not those of the HTTP client. */
export function failureText(error: unknown): string {
  const message = isAxiosError(error) ? undefined : getFailureMessage(error);
  return message ?? authI18n.string(translationKeys.auth.authKeys.errorMessages.commonAWSError);
}
