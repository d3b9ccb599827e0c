import { localHouse } from '../config/localHouse';
import { getAppAddress, openBrowserSession } from './links';

/** The site sends people here when they are done. It opens nothing: the app is still where it was. */
const returnAddress = getAppAddress('/payment-return');

/** A local auction house has its own page for what the site does there. */
function findPage(address: string): string {
  if (!localHouse) return address;
  const path = address.slice(localHouse.origin.length);
  return `${localHouse.origin}/outside${path}?return=${encodeURIComponent(returnAddress)}`;
}

/** Opens the site's own checkout over the app, and tells whether it sent the user back. */
export function openWebCheckout(address: string): Promise<boolean> {
  return openBrowserSession(findPage(address), returnAddress);
}
