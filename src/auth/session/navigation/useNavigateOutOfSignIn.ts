import { useReplaceScreen } from './useReplaceScreen';

/** Gives an operation that leaves the sign-in screens for the tabs. */
export function useNavigateOutOfSignIn(): () => void {
  return useReplaceScreen('top-home');
}
