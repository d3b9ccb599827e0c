/*
 * Reads the remembered address from the device, then shows the e-mail form with it, and the Pexa
 * form below where that is active. Nothing is drawn until the read has finished. A submitted
 * address goes with its captcha result to `authPageHandler`, which was given the setters for the
 * page and the banner, and its answer goes back to the form.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { RecaptchaResult } from '../../captcha/recaptcha';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { PexaSSOForm } from '../../pexa/PexaSSOForm';
import { useSignInWithPexaIsActive } from '../../pexa/useSignInWithPexaIsActive';
import { AuthPageWrapper } from '../frame/AuthPageWrapper';
import { authPageStyles } from '../frame/authPageStyles';
import { RecaptchaAgreementSection } from '../frame/RecaptchaAgreementSection';
import type { AuthPageProps } from '../routes';
import { useAuthPageHandler } from '../useAuthPageHandler';
import { authPersistingService } from './authPersistingService';
import { EnterEmailForm } from './EnterEmailForm';

interface EnterEmailPageProps extends AuthPageProps {
  email: string;
  setEmail: (email: string) => void;
  setShouldShowBanner: (isShown: boolean) => void;
}

const keys = translationKeys.auth.authKeys.enterEmailPageKeys;

export function EnterEmailPage(props: EnterEmailPageProps) {
  const { authPage, setAuthPage, email, setEmail, setShouldShowBanner } = props;
  // `undefined` means not read yet, an empty string that nothing is remembered. The two must stay
  // apart, as the first holds back the form.
  const [rememberedEmail, setRememberedEmail] = useState<string>();
  const isPexaActive = useSignInWithPexaIsActive();
  const { authPageHandler } = useAuthPageHandler(setAuthPage, setShouldShowBanner);

  useEffect(() => {
    // The read may finish after the page has gone, and its answer is then dropped.
    let isShown = true;
    authPersistingService.getLastEmail().then((stored) => {
      if (isShown) setRememberedEmail(stored ?? '');
    });
    return () => {
      isShown = false;
    };
  }, []);

  // The form takes the address only once, when it is first drawn.
  if (rememberedEmail === undefined) return null;

  const submit = (address: string, captcha?: RecaptchaResult) => authPageHandler(address, captcha);

  // The remembered address wins over the one typed earlier in this sign-in. `||` rather than `??`
  // is needed, since an empty string must also fall through to `email`.
  return (
    <AuthPageWrapper authPage={authPage} setAuthPage={setAuthPage}>
      <View style={[authPageStyles.formContainer, authPageStyles.container]}>
        <EnterEmailForm
          email={rememberedEmail || email}
          setEmail={setEmail}
          formTitle={authI18n.string(keys.formTitle)}
          formBody={authI18n.string(
            isPexaActive ? keys.signInOrCreateAccountWithPexaSSO : keys.signInOrCreateAccount,
          )}
          onSubmit={submit}
        />
        {isPexaActive && (
          <>
            <View style={authPageStyles.divider} />
            <PexaSSOForm />
          </>
        )}
        <RecaptchaAgreementSection />
      </View>
    </AuthPageWrapper>
  );
}
