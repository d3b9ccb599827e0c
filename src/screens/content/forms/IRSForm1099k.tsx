/*
 * Opens the 1099k form for a signed-in user, with the email filled into three fields. A guest gets
 * an empty page, and a timer started on focus leads to sign-in. If the guest returns still signed
 * out, the page steps out of the way instead of asking again.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { settings } from '../../../config/deployment/settings';
import { OrvPageLinks } from '../../../config/pageLinks';
import { GoToURL } from '../../../ui/urlOpener';
import { toFormQuery } from '../../../utils/formQuery';
import { JotformWrapper } from './JotformWrapper';
import { useSignInOver } from './useSignInOver';

const SIGN_IN_DELAY = 1500;

/** The tax form of sellers. Guests see nothing of it: they are sent to sign in. */
export function IRSForm1099k() {
  const { user } = useAuthProvider();
  const { isLoggedIn } = useIsSessionActive();
  // Stands before the early return because hooks must run on every render, and because guests are
  // the ones it works for.
  useSignInFirst(isLoggedIn);
  if (!isLoggedIn) return null;
  const email = user?.email;
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.irsForm1099kFormId}
      pageTitle="1099k Form"
      nativeID="irs-form-1099k"
      additionalParams={toFormQuery({ email, email35: email, email68: email })}
    />
  );
}

function useSignInFirst(isLoggedIn: boolean): void {
  const navigation = useNavigation();
  const signIn = useSignInOver(isLoggedIn);
  // Remembers across blur and focus that sign-in was opened. Without it, a guest who comes back
  // would be sent there again after each delay and could not get past this page.
  const wasAsked = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) return;
      // Back from the sign-in page leads past this one, which is empty.
      if (wasAsked.current) {
        // There may be no history, for instance when the page was opened directly by its address;
        // then home takes the place of going back.
        if (navigation.canGoBack()) navigation.goBack();
        else GoToURL(OrvPageLinks.home)();
        return;
      }
      const timer = setTimeout(() => {
        // Set only when the timer fires, so a guest who leaves within the 1500 ms counts as not
        // yet asked.
        wasAsked.current = true;
        signIn();
      }, SIGN_IN_DELAY);
      // Runs when the page loses focus or a dependency changes. A session that becomes active
      // within the delay thus cancels the trip to sign-in.
      return () => clearTimeout(timer);
    }, [isLoggedIn, navigation, signIn]),
  );
}
