/*
 * Turns a listing and, if somebody is signed in, the user into the address of a hosted form with
 * its fields filled in. The names of the keys are those sent to the form, so renaming one here
 * leaves its field empty.
 */
import { settings } from '../../../config/deployment/settings';
import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import type { Lot } from '../../../types/lot';
import type { SessionUser } from '../../../types/user';
import { toFormQuery } from '../../../utils/formQuery';

/** The form by which offers for a private sale are made, with what is known filled in. */
export function generatePrivateSalesJotformUrl(lot: Lot, user?: SessionUser): string {
  const { hostedFormBaseUrl, hostedForms } = settings;
  const known = {
    itemTitle: lot.title,
    velmorListing: `${env.envURL}${OrvPageLinks.fixedPriceItem}/${lot.meta_slug}`,
    userId: user?.id,
    'name[first]': user?.firstName,
    'name[last]': user?.lastName,
    email: user?.email,
    typeA: user?.phoneNumber,
    serialNumber: lot.serial_number,
    lotId: lot.lot_id,
  };
  // Empty values are left out, but priceBuyer is added after the filter and so stays in the query
  // even without a price, as an empty field. A price of 0 counts as none.
  const query = toFormQuery({
    ...Object.fromEntries(Object.entries(known).filter(([, value]) => value)),
    priceBuyer: lot.current_price || undefined,
  });
  return `${hostedFormBaseUrl}/${hostedForms.privateSalesOfferFormId}?${query}`;
}
