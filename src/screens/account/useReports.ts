import { useCallback } from 'react';
import { selectUser } from '../../auth/session/selectors';
import type { ToasterType } from '../../config/enums';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { accountOperations } from '../../store/connectors/withAccount';
import { useAppSelector, useAppStore, useOperations } from '../../store/hooks';
import { showToast } from '../../ui/orv/toasts/showToast';
import { toastKinds } from '../../ui/orv/toasts/Toaster';

/** Tells the user how something went. Without a type it only clears earlier errors. */
export type SetError = (type?: ToasterType, text?: string) => void;

const unknownError = appI18n.string(translationKeys.Account.messages.messagesKeys.commonAWSError);

/** The reports of the account's pages, which stay the same function while one user is signed in. */
export function useReports(): SetError {
  const store = useAppStore();
  const userId = useAppSelector((state) => selectUser(state)?.id);
  const { resetAWSUserErrors } = useOperations(accountOperations);
  return useCallback(
    (type, text) => {
      if (!type) resetAWSUserErrors();
      // What comes after the sign-out is no concern of whoever uses the phone then.
      else if (selectUser(store.getState())?.id === userId) {
        showToast({ type: toastKinds[type], text1: text || unknownError });
      }
    },
    [store, userId, resetAWSUserErrors],
  );
}
