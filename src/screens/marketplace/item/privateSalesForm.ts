import { settings } from '../../../config/deployment/settings';
import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import type { Lot } from '../../../types/lot';
import type { SessionUser } from '../../../types/user';

/** The form by which offers for a private sale are made, with what is known filled in. */
export function generatePrivateSalesJotformUrl(
  lot: Lot,
  pageAddress?: string,
  user?: SessionUser | null,
  isPriceHidden = false,
): string {
  const fill = (name: string, value?: string | number) =>
    value ? `${name}=${encodeURIComponent(value)}` : '';
  const address =
    pageAddress?.replace(/\?.*$/, '') ??
    `${env.envURL}${OrvPageLinks.fixedPriceItem}/${lot.meta_slug}`;
  const fields = [
    fill('itemTitle', lot.title),
    fill('velmorListing', address),
    fill('userId', user?.id),
    fill('name[first]', user?.firstName),
    fill('name[last]', user?.lastName),
    fill('email', user?.email),
    fill('typeA', user?.phoneNumber),
    fill('serialNumber', lot.serial_number),
    fill('lotId', lot.lot_id),
  ];
  if (!isPriceHidden) fields.push(`priceBuyer=${lot.current_price || ''}`);
  const { hostedFormBaseUrl, hostedForms } = settings;
  return `${hostedFormBaseUrl}/${hostedForms.privateSalesOfferFormId}?${fields.join('&')}`;
}
