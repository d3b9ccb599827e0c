import { LogBox } from 'react-native';
import { initAmplitude } from '../../analytics/productAnalytics';
import { getFirebaseApp } from '../../analytics/push';
import { Tracker } from '../../analytics/tracker';
import { configureApiClient } from '../../api/http/client';
import { createQueryClient } from '../../api/queries';
import { AWSConfigure } from '../../auth/identity/configuration';
import { renewToken } from '../../auth/identity/tokenCache';
import { selectUser } from '../../auth/session/selectors';
import { endRefusedSession } from '../../auth/session/signOut/refusedSession';
import { followLinksByKeyboard } from '../../platform/linkKeys';
import { mayOpenAt } from '../../platform/links';
import { scrollByKeyboard } from '../../platform/scrollKeys';
import { keepSplash } from '../../platform/splash';
import { homeAuctionsQuery } from '../../screens/home/auctions/useHomeAuctions';
import { createAppStore } from '../../store/store';
import { beginStart } from './waitAtStart';

beginStart();

// The HTTP client lies below the identity layer and is handed what it needs of it.
configureApiClient({
  refreshIdToken: renewToken,
  signOut: () => endRefusedSession(() => selectUser(store.getState())),
  trackError: (report) => Tracker.getInstance().track('API Error', { ...report }),
});

followLinksByKeyboard();
scrollByKeyboard();

// The order matters: the identity service comes before analytics, these before the stored session.
LogBox.ignoreLogs(['EventEmitter.removeListener']);
keepSplash();
AWSConfigure();
initAmplitude();
export const { store, persistor } = createAppStore();
export const queryClient = createQueryClient();
getFirebaseApp();
Tracker.getInstance().init();

// The answer travels while the app draws its frame.
if (mayOpenAt('/')) queryClient.prefetchQuery(homeAuctionsQuery);
