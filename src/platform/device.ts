import * as Application from 'expo-application';

/** What the app calls itself towards the services. */
export const PLATFORM = 'android';

export function getVersion(): string {
  return Application.nativeApplicationVersion ?? '';
}

export function getBuildNumber(): string {
  return Application.nativeBuildVersion ?? '';
}
