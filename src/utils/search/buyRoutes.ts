import { AWSSortParamsLinkTypes } from '../../config/enums';
import { GlobalFacetsEnum } from '../../config/facets';
import { PageNames } from '../../config/pageNames';
import { AuctionTypeEnum } from '../../config/routes';
import { isProdEnv } from '../environment';

/** The current Buy route: its address path, when it was opened by one, and its parameters. */
export interface BuyRoute {
  path?: string;
  params?: { categoryType?: string };
}

const MARKETPLACE_PATH = '/buy/marketplace';
const KIND_PATHS = [MARKETPLACE_PATH, '/buy/weekly_auctions', '/buy/elite_auctions'];
const CATEGORY_CODES = ['c', 'sc', 'it'];
const FACET_KEYS: ReadonlySet<unknown> = new Set(Object.values(GlobalFacetsEnum));

/** Passes a facet key on, and nothing else. */
export function checkForFacet<T>(value: T): T | undefined {
  return FACET_KEYS.has(value) ? value : undefined;
}

/** The sort with which a listing starts when the user switches to its mode. */
export function calculateSortQuery(
  params: { sort?: unknown; auction_type?: string },
  shopMode: 'Auction' | 'Marketplace',
  route?: BuyRoute,
): string {
  const { endingSoonest, featured, highestBids, recentlyCreated } = AWSSortParamsLinkTypes;
  const { elite, fixedPrice, weekly } = AuctionTypeEnum;
  const kind = params.auction_type;
  if (!kind) return endingSoonest;
  if (kind === fixedPrice || route?.path?.toLowerCase() === MARKETPLACE_PATH) return highestBids;
  if (kind === elite || kind === weekly) return endingSoonest;
  if (typeof params.sort === 'string') return params.sort;
  return shopMode === 'Auction' ? featured : recentlyCreated;
}

/** Whether a Buy route is the one address under which search engines know its lots. */
export function isCanonicalSeoUrl({ path = '', params }: BuyRoute): boolean {
  const isCategory = CATEGORY_CODES.includes(params?.categoryType ?? '');
  return isProdEnv() && (isCategory || KIND_PATHS.includes(path.toLowerCase()));
}

export function getAllAuctionID<Id>(records: { AuctionId: Id }[]): Id[] {
  return records.map(({ AuctionId }) => AuctionId);
}

/** Whether a page has room for the invitation to sell: the page of sellers needs none. */
export const whenToShowSellWithUs = (pageName: string) => pageName !== PageNames.sell;
