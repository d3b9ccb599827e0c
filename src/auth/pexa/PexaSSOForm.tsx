/*
 * Connects the Pexa button to the start of the sign-in. A press fetches the sign-out address,
 * which carries the way back into the app, and opens it in the browser. Failures are tracked and
 * shown as a toast.
 */
import { useState } from 'react';
import { track } from '../../analytics/productAnalytics';
import { getFailureMessage } from '../../api/http/failures';
import { OrvPageLinks } from '../../config/pageLinks';
import { getAppAddress, openBrowser } from '../../platform/links';
import { showToast } from '../../ui/orv/toasts/showToast';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { PexaSSOButton } from './PexaSSOButton';
import { pexaSSOService } from './pexaSSOService';

/**
 * Starts the sign-in with a Pexa account. Whoever is signed in at the hosted pages is signed out
 * first; their way back to the app then starts the sign-in itself.
 */
export function PexaSSOForm({ submitBtn }: { submitBtn?: string }) {
  // Cleared in two places: when `start` ends, and when the button reports that the app is active
  // again.
  const [isLoading, setIsLoading] = useState(false);

  const start = async () => {
    track('pexa-sso', { message: 'pexa-user-login-start' });
    setIsLoading(true);
    try {
      const returnAddress = getAppAddress(OrvPageLinks.loginRedirectPexa);
      // The address is awaited first, so a failure to build it opens no browser and goes to the
      // catch block. `newWindow: false` asks for the page to open without a new window.
      await openBrowser(await pexaSSOService.getSignOutURL(returnAddress), { newWindow: false });
    } catch (error) {
      track('pexa-sso', {
        message: 'pexa-user-login-error',
        error: getFailureMessage(error) ?? 'Unknown error',
      });
      const { errorContactSupport } = translationKeys.auth.authKeys.errorMessages;
      showToast({ type: 'error', text1: authI18n.string(errorContactSupport) });
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <PexaSSOButton
      title={submitBtn ?? authI18n.string(translationKeys.buttons.buttonKeys.continuePexa)}
      loading={isLoading}
      onSubmit={start}
      onReset={() => setIsLoading(false)}
    />
  );
}
