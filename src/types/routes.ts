/** A value from a link: a text, or the list of texts when its key comes more than once. */
export type RouteValue = string | string[];

/** The page of an auction lot. */
export interface ItemRouteParams {
  /** The lot's slug. */
  id?: string;
  /** The search that led to the lot. */
  queryId?: string;
}

/** The page of a listing at a fixed price. */
export interface FixedPriceItemRouteParams extends ItemRouteParams {
  /** "true" opens the offer's payment step. */
  makeOfferCheckout?: string;
}

/** The Buy listing: what it shows, by facet. */
export interface BuyRouteParams {
  categoryType?: string;
  categoryName?: string;
  /** A number where a screen set it, text from a link. */
  page?: number | RouteValue;
  [facet: string]: number | RouteValue | undefined;
}

/** The pages of the account. */
export interface AccountRouteParams {
  pageName?: string;
  tabName?: string;
  lotid?: string;
  offerid?: string;
}

/** The checkout of an order, and its confirmation. */
export interface OrderRouteParams {
  orderId?: string;
}

/** What each screen is opened with. */
export interface ScreenParams {
  home: undefined;
  item: ItemRouteParams;
  fixedPriceItem: FixedPriceItemRouteParams;
  buy: BuyRouteParams | undefined;
  auctionDetails: { auctionSlug?: string; queryId?: string };
  auctionCalendar: Record<string, RouteValue> | undefined;
  auctionResults: Record<string, RouteValue> | undefined;
  account: AccountRouteParams;
  accountMenu: undefined;
  checkout: OrderRouteParams;
  confirmation: OrderRouteParams;
  search: undefined;
  updateApp: undefined;
}
