/*
 * Shows the hosted form that asks for an account's deletion, with `accountEmail` taken from the
 * session's user. Rendering it deletes nothing, and without a user the form still opens.
 */
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { settings } from '../../../config/deployment/settings';
import { toFormQuery } from '../../../utils/formQuery';
import { JotformWrapper } from './JotformWrapper';

export function DeleteAccount() {
  const { user } = useAuthProvider();
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.deleteAccountFormId}
      pageTitle="Request Account Deletion"
      nativeID="delete-account"
      additionalParams={toFormQuery({ accountEmail: user?.email })}
    />
  );
}
