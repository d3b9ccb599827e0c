import Constants from 'expo-constants';

/** It is the phone app also when a browser shows it. */
export const PLATFORM = 'android';

export function getVersion(): string {
  return Constants.expoConfig?.version ?? '1.0.0';
}

export function getBuildNumber(): string {
  return String(Constants.expoConfig?.android?.versionCode ?? 1);
}
