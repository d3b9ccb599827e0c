import { toPathSegment } from '../../api/http/requests';
import { env } from '../../config/env';
import { OrvPageLinks } from '../../config/pageLinks';

/** The checkout of an order on the site. */
export function getWebCheckoutAddress(orderId: string): string {
  return `${env.envURL}${OrvPageLinks.checkout}/${toPathSegment(orderId)}`;
}
