import * as SplashScreen from 'expo-splash-screen';

/** Keeps the launch screen up after the first frame, until `hideSplash`. */
export function keepSplash(): void {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

export function hideSplash(): void {
  SplashScreen.hideAsync().catch(() => undefined);
}
