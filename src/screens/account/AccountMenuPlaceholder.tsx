/*
 * Shows guests a sign-in button, and signed-in users their name, their email and what they can do
 * with the account. One state value says which dialog is open, so the profile and the password
 * can't be edited at the same time. The profile dialog is opened by a callback that is handed to
 * the step-up check, while the password dialog opens at once. Both dialogs close by clearing the
 * same value.
 */
import { lazy, Suspense, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { authI18n, translationKeys } from '../../auth/i18n/authI18n';
import { useAuthProvider } from '../../auth/session/AuthProvider';
import { useNavigateToSignIn } from '../../auth/session/navigation/useNavigateToSignIn';
import { useLogout } from '../../auth/session/signOut/useLogout';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { useStepUpValidation } from '../../auth/stepUp/useStepUpValidation';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { OrvAppModal } from '../../ui/orv/modals/OrvAppModal';
import { OrvButton } from '../../ui/orv/OrvButton';
import { OrvText } from '../../ui/orv/OrvText';
import { showToast } from '../../ui/orv/toasts/showToast';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { ProfilePrompt } from './ProfilePrompt';

/**
 * `lazy` needs a module with a default export, so the named export is wrapped in one. The form's
 * module is imported when the form is first rendered.
 */
const ChangePasswordForm = lazy(() =>
  import('../../auth/pages/password/ChangePasswordForm').then((room) => ({
    default: room.ChangePasswordForm,
  })),
);

type OpenModal = 'profile' | 'password';

const { changePasswordModal, authKeys } = translationKeys.auth;

/** What can be done with an account, until the account area has its pages. */
export function AccountMenuPlaceholder() {
  const { isLoggedIn } = useIsSessionActive();
  const { user } = useAuthProvider();
  const signIn = useNavigateToSignIn();
  const logOut = useLogout(() =>
    showToast({ type: 'error', text1: authI18n.string(authKeys.errorMessages.commonAWSError) }),
  );
  // Undefined means that no dialog is open. `ProfilePrompt` is mounted only while its value is
  // set, so its fields start from the user's current names at each opening.
  const [modal, setModal] = useState<OpenModal>();
  const close = () => setModal(undefined);
  const openProfile = useStepUpValidation(useCallback(() => setModal('profile'), []));

  // This return has to stay below the hooks: they must run in the same order when the session
  // starts or ends.
  if (!isLoggedIn) {
    return (
      <ScreenWrapper isScrollViewEnabled>
        <View style={styles.menu}>
          <OrvButton title="Sign in" onPress={signIn} testID="account-sign-in" />
        </View>
      </ScreenWrapper>
    );
  }
  // Missing names are dropped before joining, so a user with only a first name gets no trailing
  // space.
  return (
    <ScreenWrapper isScrollViewEnabled>
      <View style={styles.menu}>
        <OrvText style={CommonTextStyles.display5Text}>
          {[user?.firstName, user?.lastName].filter(Boolean).join(' ')}
        </OrvText>
        <OrvText style={CommonTextStyles.body4Text}>{user?.email}</OrvText>
        <OrvButton
          title="Edit profile"
          pallet="white"
          onPress={() => openProfile(undefined)}
          testID="account-edit-profile"
        />
        <OrvButton
          title="Change password"
          pallet="white"
          onPress={() => setModal('password')}
          testID="account-change-password"
        />
        <OrvButton title="Log out" onPress={logOut} testID="account-log-out" />
      </View>
      {modal === 'profile' && <ProfilePrompt onClose={close} />}
      <OrvAppModal
        isVisible={modal === 'password'}
        title={authI18n.string(changePasswordModal.title)}
        onClose={close}
        isBackButtonHidden
      >
        <Suspense>
          <ChangePasswordForm
            visible={modal === 'password'}
            onChangePassword={() => {
              close();
              showToast({
                type: 'success',
                text1: authI18n.string(changePasswordModal.successToast),
              });
            }}
          />
        </Suspense>
      </OrvAppModal>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ menu: { padding: 24, gap: 8 } });
