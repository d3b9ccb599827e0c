import { settings } from '../config/deployment/settings';
import { OrvPageLinks } from '../config/pageLinks';
import type { TrackingNumber } from '../types/account';

const { ups, usps, fedex } = settings.carriers;

type CarrierAddress = (trackingId: string) => string;

const toUps: CarrierAddress = (trackingId) =>
  `${ups}/WebTracking/track?track=yes&trackNums=${trackingId}`;

const ADDRESS_BY_VENDOR = new Map<string, CarrierAddress>([
  ['UPS', toUps],
  ['USPS', (trackingId) => `${usps}/go/TrackConfirmAction?qtc_tLabels1=${trackingId}`],
  ['Fedex', (trackingId) => `${fedex}/fedextrack/?tracknumbers=${trackingId}`],
  ['Vault', () => OrvPageLinks.tarrowVaultInfo],
]);

/** Whether a tracking number can be one of its carrier's. */
export function isValidTrackingNumber2({ vendor, trackingId }: Partial<TrackingNumber>): boolean {
  if (!trackingId) return false;
  switch (vendor) {
    case 'UPS':
      return trackingId.length === 18;
    case 'USPS':
      return trackingId.length >= 18;
    case 'Fedex':
      return trackingId.length >= 12;
    case 'Vault':
      return true;
    default:
      return false;
  }
}

/** The page that follows a shipment; the vault has one page for all that lies in it. */
export function getTrackingURL2({ vendor, trackingId }: TrackingNumber): string {
  const toAddress = ADDRESS_BY_VENDOR.get(vendor) ?? toUps;
  return toAddress(encodeURIComponent(trackingId));
}

/** How older records name a tracking number. They know no vault. */
interface OlderTrackingNumber {
  Vendor: string;
  tracking_id: string;
}

export function isValidTrackingNumber({ Vendor, tracking_id }: Partial<OlderTrackingNumber>) {
  return Vendor !== 'Vault' && isValidTrackingNumber2({ vendor: Vendor, trackingId: tracking_id });
}

export function getTrackingURL({ Vendor, tracking_id }: OlderTrackingNumber): string {
  const vendor = Vendor === 'Vault' ? 'UPS' : Vendor;
  return getTrackingURL2({ vendor, trackingId: tracking_id });
}
