import { NavigationContext, StackActions } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/**
 * Gives an operation that puts another screen in place of the current one, so that the way back
 * doesn't lead here again. Outside a navigator it does nothing.
 */
export function useReplaceScreen(name: string): () => void {
  const navigation = useContext(NavigationContext);
  return useCallback(() => navigation?.dispatch(StackActions.replace(name)), [navigation, name]);
}
