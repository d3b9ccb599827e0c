import { loadAsync } from 'expo-font';

/** The icon font, which every screen needs before it is shown. */
export function loadFonts(): Promise<void> {
  return loadAsync({ icomoon: require('../../../assets/fonts/icomoon.ttf') });
}
