import deployment from '../../../settings/deployment.json';
import local from '../../../settings/localHouse.json';
import { localHouse } from '../localHouse';

type ServiceName = keyof typeof deployment.services;

function hostOf(origin: string): string {
  return origin.replace(/^https?:\/\//, '');
}

/** The origin of one of the auction house's services. */
export function serviceOrigin(name: ServiceName): string {
  return localHouse?.origin ?? deployment.services[name];
}

const deployedSettings = {
  ...deployment,
  signInOrigin: `https://${deployment.signInDomain}`,
  liveUpdatesOrigin: `wss://${deployment.liveUpdatesHost}`,
};

/** One process plays every service of a local auction house, so all of them share its origin. */
function localSettings(origin: string): typeof deployedSettings {
  // Sites of other companies, whose pages show what they were asked for.
  const outside = `${origin}/outside`;
  return {
    ...deployedSettings,
    ...local,
    siteOrigin: origin,
    oldSiteOrigin: origin,
    assetsOrigin: origin,
    signInDomain: hostOf(origin),
    signInOrigin: origin,
    liveUpdatesOrigin: origin.replace(/^http/, 'ws'),
    vaultPartner: {
      site: `${outside}/vault-partner`,
      collection: `${outside}/vault-partner/collection`,
      account: `${outside}/vault-partner/account`,
      signOut: `${outside}/vault-partner/sign-out`,
    },
    carriers: {
      ups: `${outside}/ups`,
      usps: `${outside}/usps`,
      fedex: `${outside}/fedex`,
    },
    hostedFormBaseUrl: `${outside}/forms`,
  };
}

/** What the deployment supplies: hosts, keys and ids. */
export const settings = localHouse ? localSettings(localHouse.origin) : deployedSettings;

/** Also stands in texts, which link it by finding this very address in them. */
export const vaultInformationPage = `${settings.vaultPartner.site}/vault`;
