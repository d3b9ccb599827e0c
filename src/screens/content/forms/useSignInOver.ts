import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { signInScreens } from '../../../auth/pages/routes';
import {
  sendUserBackToPreviousPage,
  updateOrvRoute,
} from '../../../auth/session/navigation/browserRoutes';
import { OrvPageLinks } from '../../../config/pageLinks';
import { GoToURL } from '../../../ui/urlOpener';

/**
 * For pages that only users can see. Gives an operation that opens the sign-in over the page;
 * whoever signs in there comes back to it.
 */
export function useSignInOver(isLoggedIn: boolean): () => void {
  const navigation = useNavigation();
  const isAwaited = useRef(false);

  // However the sign-in ends, Home comes to lie over this page.
  useEffect(
    () =>
      navigation.addListener('state', ({ data }) => {
        const isSigningIn = data.state.routes.some(({ name }) => signInScreens.includes(name));
        if (!isAwaited.current || isSigningIn) return;
        isAwaited.current = false;
        if (isLoggedIn && !navigation.isFocused()) sendUserBackToPreviousPage();
      }),
    [isLoggedIn, navigation],
  );

  return useCallback(() => {
    updateOrvRoute();
    isAwaited.current = true;
    GoToURL(OrvPageLinks.signIn)();
  }, []);
}
