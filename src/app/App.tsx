/*
 * Chooses between nothing, the update screen and the whole app, by what `useForceUpdateRequired`
 * returns. The error boundary encloses all providers, so an error while drawing one of them also
 * leads to the crash screen. Query client, store and persistor are created outside of the
 * component and outlive its redraws.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { env } from '../config/env';
import { PaymentProvider } from '../platform/payments';
import { hideSplash } from '../platform/splash';
import { Toast } from '../ui/orv/toasts/Toast';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorFallback } from './ErrorFallback';
import { Routes } from './navigation/Routes';
import { AppProvider } from './start/AppProvider';
import { persistor, queryClient, store } from './start/startUp';
import {
  type AppCompatibilityResponse,
  useForceUpdateRequired,
} from './start/useForceUpdateRequired';
import { UpdateApp } from './UpdateApp';

/**
 * A component of its own, so that its effect runs only when this screen is shown; `App` couldn't
 * call the hook after its early return. It brings its own safe area, as the app's providers aren't
 * drawn on this path.
 */
function ForcedUpdate(reply: AppCompatibilityResponse) {
  useEffect(hideSplash, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <UpdateApp {...reply} />
    </SafeAreaProvider>
  );
}

/** The app, or the way to its next version where the services no longer speak to this one. */
export function App() {
  const requiredUpdate = useForceUpdateRequired();
  // Only `undefined` draws nothing. Any other falsy value opens the app, so the two checks can't
  // be merged into one.
  if (requiredUpdate === undefined) return null;
  if (requiredUpdate) return <ForcedUpdate {...requiredUpdate} />;
  return (
    <ErrorBoundary Fallback={ErrorFallback}>
      <PaymentProvider
        publishableKey={env.api.stripe.apiKey}
        merchantIdentifier="merchant.com.velmor-app"
      >
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <QueryClientProvider client={queryClient}>
            <Provider store={store}>
              <AppProvider persistor={persistor}>
                <StatusBar style="dark" />
                <Routes />
                <Toast />
              </AppProvider>
            </Provider>
          </QueryClientProvider>
        </SafeAreaProvider>
      </PaymentProvider>
    </ErrorBoundary>
  );
}
