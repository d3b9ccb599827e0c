/*
 * Wraps the password form in a modal whose open state belongs to the caller: modal and form get
 * the same isOpen and the same close, so either can end the dialog, and a changed password is
 * confirmed by a toast.
 */
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { ChangePasswordForm } from '../../../auth/pages/password/ChangePasswordForm';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { showToast } from '../../../ui/orv/toasts/showToast';

const { title, successToast } = translationKeys.auth.changePasswordModal;

export function ChangePasswordModal({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  return (
    <OrvAppModal isVisible={isOpen} title={authI18n.string(title)} onClose={close}>
      <ChangePasswordForm
        visible={isOpen}
        onChangePassword={() =>
          showToast({ type: 'success', text1: authI18n.string(successToast) })
        }
        onClose={close}
      />
    </OrvAppModal>
  );
}
