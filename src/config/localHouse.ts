/**
 * The local auction house that this build talks to, in place of the deployed services. Nothing when
 * the app is built for a real deployment.
 */
export const localHouse = findLocalHouse(process.env.EXPO_PUBLIC_AUCTION_HOUSE);

function findLocalHouse(setting: string | undefined): { origin: string } | undefined {
  if (!setting) return undefined;
  return { origin: setting === 'same-origin' ? window.location.origin : setting };
}
