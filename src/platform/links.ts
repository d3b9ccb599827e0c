import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

/** The address that opened the app, or null when its icon did. */
export function getLaunchUrl(): Promise<string | null> {
  return Linking.getInitialURL();
}

/** Whether the app may open at the path. A phone tells its address too late to wait for it. */
export function mayOpenAt(_path: string): boolean {
  return true;
}

/** Hears of every further address that is opened with the app. Returns how to stop. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export function canOpenUrl(url: string): Promise<boolean> {
  return Linking.canOpenURL(url);
}

/** Hands the address to the system, which picks the app for it. */
export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

async function findBrowser(): Promise<string | undefined> {
  const { preferredBrowserPackage, defaultBrowserPackage, browserPackages } =
    await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return preferredBrowserPackage || defaultBrowserPackage || browserPackages[0];
}

/**
 * How pages open over the app. The browser is named: the system would hand an address of our own
 * site back to the app. A page in a task of its own, left open, would come back in place of the next.
 */
async function chooseBrowser(): Promise<WebBrowser.WebBrowserOpenOptions> {
  return { browserPackage: await findBrowser().catch(() => undefined), createTask: false };
}

/** Opens a web address in the device's browser, over the app. */
export async function openBrowser(url: string, _options?: { newWindow?: boolean }): Promise<void> {
  await WebBrowser.openBrowserAsync(url, await chooseBrowser());
}

/**
 * The same for a page that sends the user back when they are done. Tells whether it did. Without the
 * address to return to, the phone would only know that the browser was closed.
 */
export async function openBrowserSession(url: string, returnAddress: string): Promise<boolean> {
  const { type } = await WebBrowser.openAuthSessionAsync(url, returnAddress, await chooseBrowser());
  return type === 'success';
}

/** The address that opens a path of the app from outside. */
export function getAppAddress(path: string): string {
  return `velmor-app://${path}`;
}
