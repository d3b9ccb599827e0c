import { openAuthSessionAsync } from 'expo-web-browser';
import { localHouse } from '../config/localHouse';
import { getAppAddress } from './links';

/** The site sends people here when they are done. It opens nothing: the app is still where it was. */
const returnAddress = getAppAddress('/payment-return');

/** A local auction house has its own page for what the site does there. */
function findPage(address: string): string {
  if (!localHouse) return address;
  const path = address.slice(localHouse.origin.length);
  return `${localHouse.origin}/outside${path}?return=${encodeURIComponent(returnAddress)}`;
}

/**
 * Opens the site's own checkout in a browser over the app, and tells whether it sent the user back.
 * Call it right at a press, or browsers take the window for an advertisement.
 */
export async function openWebCheckout(address: string): Promise<boolean> {
  // Without an address to return to, the phone could only tell that the browser was closed.
  const { type } = await openAuthSessionAsync(findPage(address), returnAddress);
  return type === 'success';
}
