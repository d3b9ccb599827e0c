import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useIsMounted } from '../ui/useIsMounted';

/**
 * For what comes after an answer: tells then whether the component that asked is still there, on the
 * page in front.
 */
export function useIsShown(): () => boolean {
  const navigation = useContext(NavigationContext);
  const isMounted = useIsMounted();
  return useCallback(
    () => isMounted.current && (navigation?.isFocused() ?? true),
    [navigation, isMounted],
  );
}
