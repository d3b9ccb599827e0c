import type { RootState } from '../../store/store';

/** A user without an `email` counts as signed in, one whose `email` is empty doesn't. */
export function selectIsAuthenticated({ session }: RootState): boolean {
  return session.user !== null && session.user.email !== '';
}

export const selectIsSessionLoading = ({ session }: RootState) => session.isLoading;

export const selectUser = ({ session }: RootState) => session.user;
