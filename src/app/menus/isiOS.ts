import { Platform } from 'react-native';

/** The menu opens at the current page's level everywhere but there. */
export function isiOS(): boolean {
  return Platform.OS === 'ios';
}
