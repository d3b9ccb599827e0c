/*
 * Receives the `code` and `state` of the hosted sign-in from the route and passes them to
 * `usePexaReturn`, which supplies the user, the loading flag and the current page. While loading,
 * a loader is shown; afterwards the page value selects either the form for a new account or the
 * one for linking. Both forms report a refusal through `goBackToSignIn`, and creating an account
 * leads on to linking by way of `setAuthPage`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { AuthLoader } from '../pages/frame/AuthLoader';
import { AuthPageWrapper } from '../pages/frame/AuthPageWrapper';
import { authPageStyles } from '../pages/frame/authPageStyles';
import { AuthPages } from '../pages/routes';
import { AccountDetailVerificationForm } from './AccountDetailVerificationForm';
import { ConfirmPexaLinkAccountForm } from './ConfirmPexaLinkAccountForm';
import { usePexaReturn } from './usePexaReturn';

type Params = { [name: string]: unknown } | undefined;

/**
 * Route parameters are untyped input, so anything but a string counts as absent.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Where the hosted Pexa sign-in returns to: links the Pexa account, or makes a Velmor one for it. */
export function SignInPexaRedirect() {
  const { params } = useRoute<RouteProp<Record<string, Params>>>();
  const { pexaUser, isLoading, setIsLoading, authPage, setAuthPage, finish, goBackToSignIn } =
    usePexaReturn({ code: textOf(params?.code), state: textOf(params?.state) });

  // Returning early keeps both forms unmounted while loading. This matters for the linking form,
  // which requests a code when it mounts.
  if (isLoading) {
    const { fetchingUserInfo } = translationKeys.messages.globalMessage;
    return (
      <AuthLoader
        authPage={AuthPages.SignInPexa}
        setAuthPage={setAuthPage}
        message={authI18n.string(fetchingUserInfo)}
      />
    );
  }
  // A page value other than the two below leaves the wrapper empty. An empty name or e-mail is
  // shown as "-", since `||` replaces empty strings too.
  return (
    <AuthPageWrapper authPage={authPage} setAuthPage={setAuthPage}>
      <View style={authPageStyles.formContainer}>
        {authPage === AuthPages.CreatePexaAccount && (
          <AccountDetailVerificationForm
            name={pexaUser?.name || '-'}
            email={pexaUser?.email || '-'}
            phoneNumber={pexaUser?.phoneNumber || '-'}
            setAuthPage={setAuthPage}
            onRefused={goBackToSignIn}
          />
        )}
        {authPage === AuthPages.ConfirmPexaLinkAccount && (
          <ConfirmPexaLinkAccountForm
            pexaUser={pexaUser}
            onLoaded={async () => setIsLoading(false)}
            onFinish={finish}
            onRefused={goBackToSignIn}
          />
        )}
      </View>
    </AuthPageWrapper>
  );
}
