import { CommonActions, NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { signInScreens } from '../../pages/routes';

/**
 * Gives an operation that puts the tabs in place of the sign-in screens: the one in front, and the
 * one beneath it that sent the user to the hosted pages.
 */
export function useNavigateOutOfSignIn(): () => void {
  const navigation = useContext(NavigationContext);
  return useCallback(
    () =>
      navigation?.dispatch((state) => {
        const beneath = state.routes
          .slice(0, state.index)
          .filter(({ name }) => !signInScreens.includes(name));
        const routes = [...beneath, { name: 'top-home' }];
        return CommonActions.reset({ ...state, routes, index: beneath.length });
      }),
    [navigation],
  );
}
