import { createContext, useContext } from 'react';
import type { SessionUser } from '../../types/user';

/** In a file without components: a context that is made anew while people develop loses its provider. */
export const AuthContext = createContext<{ user: SessionUser | null } | undefined>(undefined);

export function useAuthProvider(): { user: SessionUser | null } {
  const value = useContext(AuthContext);
  if (!value) throw new Error('useAuthProvider must be used within an AuthProvider');
  return value;
}
