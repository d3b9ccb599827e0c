import { NavigationContext, StackActions } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { PageNames } from '../../../config/pageNames';

/**
 * Gives an operation that puts the sign-in screen in place of the current one, so that the way
 * back doesn't lead to the prompt again. Outside a navigator it does nothing.
 */
export function useNavigateToSignIn() {
  const navigation = useContext(NavigationContext);
  return useCallback(
    () => navigation?.dispatch(StackActions.replace(PageNames.signIn)),
    [navigation],
  );
}
