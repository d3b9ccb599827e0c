import { useLogout } from '../../../auth/session/signOut/useLogout';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { showToast } from '../../../ui/orv/toasts/showToast';

const { commonAWSError } = translationKeys.Account.messages.messagesKeys;

const onError = () => showToast({ type: 'error', text1: appI18n.string(commonAWSError) });

/** Signs the user out, and says so if that fails. */
export const useMenuLogout = () => useLogout(onError);
