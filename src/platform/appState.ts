import { AppState } from 'react-native';

/** "active", "background" or "inactive"; in a browser it follows the page's visibility. */
export function getAppState(): string {
  return AppState.currentState ?? 'active';
}

/** Hears of every change of the app's state. Returns how to stop. */
export function onAppStateChange(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
