/*
 * Nests the providers around the app's screens and holds back the inner ones until the start has
 * settled. `InitializedApp` mounts its children only then, so the HTTP headers, the session and
 * the follow-up of earlier payments begin after the stored state and fonts were waited for.
 */
import { type ReactNode, useCallback } from 'react';
import type { Persistor } from 'redux-persist';
import { useIdentifyUser } from '../../analytics/useIdentifyUser';
import { AuthProvider } from '../../auth/session/AuthProvider';
import { StepUpProvider } from '../../auth/stepUp/StepUpProvider';
import { FeatureFlagsProvider } from '../../flags/FeatureFlagsProvider';
import { hideSplash } from '../../platform/splash';
import { whenRestored } from '../../store/store';
import { loadFonts } from '../../ui/theme/fonts';
import { HttpProvider } from './HttpProvider';
import { InitializedApp } from './InitializedApp';
import { useEarlierSendings } from './useEarlierSendings';

interface Props {
  persistor: Persistor;
  children: ReactNode;
}

/**
 * A component of its own, so that the hook runs beneath `FeatureFlagsProvider`, which
 * `AppProvider` itself stands above.
 */
function UserIdentification() {
  useIdentifyUser();
  return null;
}

function EarlierSendings() {
  useEarlierSendings();
  return null;
}

/** What every screen stands on: flags, client headers, the session and step-up checks. */
export function AppProvider({ persistor, children }: Props) {
  // Kept stable because `InitializedApp` has it among its effect's dependencies. A rejection here
  // does not keep the app closed: the start there is awaited with `allSettled`.
  const prepare = useCallback(
    () => Promise.all([whenRestored(persistor), loadFonts()]),
    [persistor],
  );
  return (
    <FeatureFlagsProvider>
      {/* Before all that reports events, and before flags are fetched for another user. */}
      <UserIdentification />
      <InitializedApp prepare={prepare} onBooted={hideSplash}>
        <HttpProvider>
          <AuthProvider persistor={persistor}>
            <EarlierSendings />
            <StepUpProvider>{children}</StepUpProvider>
          </AuthProvider>
        </HttpProvider>
      </InitializedApp>
    </FeatureFlagsProvider>
  );
}
