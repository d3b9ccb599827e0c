/**
 * What the rest of the app takes from here, for a look at what there is. The app's own modules import
 * from where a thing is defined: through an index, a screen would load all of them.
 */
export type { SessionActionProps, SessionStateProps } from '../store/slices/session';
export { translationKeys } from './i18n/authI18n';
export { en } from './i18n/en/en';
export { ChangePasswordForm } from './pages/password/ChangePasswordForm';
export { AUTH_ROUTE_LINKS } from './pages/routes';
export { getSignInScreens as SignInNavigator } from './pages/SignInNavigator';
export { useAuthPageHandler } from './pages/useAuthPageHandler';
export { AuthProvider } from './session/AuthProvider';
export { useNavigateOutOfSignIn } from './session/navigation/useNavigateOutOfSignIn';
export { useNavigateToSignIn } from './session/navigation/useNavigateToSignIn';
export { useLogout } from './session/signOut/useLogout';
export { useAuthProvider } from './session/useAuthProvider';
export { useInitializeSession } from './session/useInitializeSession';
export { useIsSessionActive } from './session/useIsSessionActive';
export { useSetToken } from './session/useSetToken';
export { useSetUser } from './session/useSetUser';
export { StepUpProvider } from './stepUp/StepUpProvider';
