import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import {
  sendUserBackToPreviousPage,
  updateOrvRoute,
} from '../../../auth/session/navigation/browserRoutes';
import { OrvPageLinks } from '../../../config/pageLinks';
import { GoToURL } from '../../../ui/urlOpener';

/**
 * For pages that only users can see. `signIn` opens the sign-in over the page, and whoever signs in
 * there comes back to it. `wasAsked` tells whether somebody was sent there from this page.
 */
export function useSignInOver(isLoggedIn: boolean) {
  const navigation = useNavigation();
  const wasAsked = useRef(false);
  const signIn = useCallback(() => {
    updateOrvRoute();
    wasAsked.current = true;
    GoToURL(OrvPageLinks.signIn)();
  }, []);

  // After signing in, Home comes to lie over this page, for which the user has signed in.
  useEffect(() => {
    if (!isLoggedIn || !wasAsked.current) return;
    const stop = navigation.addListener('state', () => {
      stop();
      if (!navigation.isFocused()) sendUserBackToPreviousPage();
    });
    return stop;
  }, [isLoggedIn, navigation]);
  return { signIn, wasAsked };
}
