import { PageNames } from '../../config/pageNames';
import type { BuyRouteParams } from '../../types/routes';
import { getSingleValueFromRoute } from '../../utils/search/listing/routeValues';

/**
 * The words that a listing was searched by: an empty text where there are none. Other pages have
 * nothing for the field: those of auctions search their own titles.
 */
export function readSearchWords(route?: { name: string; params?: object }): string | undefined {
  if (route?.name !== PageNames.buy) return undefined;
  return getSingleValueFromRoute((route.params as BuyRouteParams | undefined)?.search);
}
