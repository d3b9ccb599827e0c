/*
 * Replaces the current screen with the sign-in, through `useReplaceScreen`.
 */
import { PageNames } from '../../../config/pageNames';
import { useReplaceScreen } from './useReplaceScreen';

export function useNavigateToSignIn(): () => void {
  return useReplaceScreen(PageNames.signIn);
}
