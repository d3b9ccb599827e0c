// Saving the context's file makes a new context, but compiled code would keep the old one's provider.
'use no memo';

import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import type { Persistor } from 'redux-persist';
import { Tracker } from '../../analytics/tracker';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlagNumber } from '../../flags/useFeatureFlag';
import { type AuthEvent, onAuthEvent } from '../../platform/identity/events';
import { followSession } from '../../platform/identity/sessionEntries';
import { useAppSelector } from '../../store/hooks';
import { setRenewedToken } from '../identity/tokenCache';
import { selectUser } from './selectors';
import { useSignOutCleanUp } from './signOut/useSignOutCleanUp';
import { AuthContext } from './useAuthProvider';
import { useInitializeSession } from './useInitializeSession';
import { useOtherWindows } from './useOtherWindows';

interface AuthProviderProps {
  persistor: Persistor;
  children: ReactNode;
}

/** Follows what the identity service announces, and offers the session's user to the screens. */
export function AuthProvider({ persistor, children }: AuthProviderProps) {
  const user = useAppSelector(selectUser);
  const samplingRate = useFeatureFlagNumber(FeatureFlag.observabilityTrackerPercent, 0);
  const { initializeSession } = useInitializeSession();
  const cleanUp = useSignOutCleanUp(persistor);
  const lastCleanUp = useRef(Promise.resolve());
  useOtherWindows();

  useEffect(() => {
    const handlers: Record<AuthEvent, () => Promise<unknown>> = {
      async signIn() {
        const isCurrent = followSession();
        // The clean-up after the user before would take away what belongs to this one.
        await lastCleanUp.current;
        if (isCurrent()) await initializeSession();
      },
      tokenRefresh: setRenewedToken,
      signOut() {
        lastCleanUp.current = lastCleanUp.current.then(cleanUp);
        return lastCleanUp.current;
      },
    };
    return onAuthEvent(async (event) => {
      await handlers[event]();
    });
  }, [initializeSession, cleanUp]);

  useEffect(() => {
    const tracker = Tracker.getInstance();
    tracker.setUser(user?.id);
    tracker.setSamplingRate(samplingRate);
  }, [user?.id, samplingRate]);

  const value = useMemo(() => ({ user }), [user]);
  return <AuthContext value={value}>{children}</AuthContext>;
}
