import { Platform } from 'react-native';

/** Keeps the headers clear of the phone's status bar. A browser has none. */
export const statusBarSpace = Platform.OS === 'web' ? 0 : 50;
