import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { useLogout } from '../../../auth/session/signOut/useLogout';
import { showToast } from '../../../ui/orv/toasts/showToast';

const { commonAWSError } = translationKeys.auth.authKeys.errorMessages;

const onError = () => showToast({ type: 'error', text1: authI18n.string(commonAWSError) });

/** Signs the user out, and says so if that fails. */
export const useMenuLogout = () => useLogout(onError);
