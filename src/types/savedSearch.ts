/** A search that the user kept, to be told of new matches. */
export interface SavedSearch {
  savedSearchId: string;
  name: string;
  /** The Buy page's path with its query, which reproduces the search. */
  url: string;
  emailEnabled: boolean;
  smsEnabled: boolean;
  linkUrl?: string;
  icon?: string;
  matchCountAuction?: number;
  matchCountMarketplace?: number;
}
