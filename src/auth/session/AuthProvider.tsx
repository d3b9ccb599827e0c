import type { ReactNode } from 'react';
import type { Persistor } from 'redux-persist';
export function AuthProvider({ children }: { persistor: Persistor; children: ReactNode }) {
  return children;
}
