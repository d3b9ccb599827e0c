/** Paging of a list, as its reply's headers tell it. */
export interface PageData {
  orderedBy: string;
  /**
   * Headers arrive as text, so the numbers have to be converted before they fit here: a page
   * number left as "2" would give "21" when 1 is added.
   */
  pageNumber: number;
  pageSize: number;
  totalCount: number;
  totalPages: number;
}

export interface SavedCard {
  id: string;
  card: { brand?: string; last4?: string; exp_month?: number; exp_year?: number };
  /**
   * Each part of this address may be missing, so it can't be used as a ShippingAddress until
   * line1, city, state, country and postal_code are known to be there.
   */
  billing_details?: {
    name?: string;
    address?: {
      line1?: string;
      line2?: string;
      city?: string;
      state?: string;
      country?: string;
      postal_code?: string;
    };
  };
}

/**
 * A checkout request sends this form, while the address in CheckoutData spells its code
 * postalCode: going from one to the other takes a mapping.
 */
export interface ShippingAddress {
  line1: string;
  line2?: string;
  city: string;
  state: string;
  country: string;
  postal_code: string;
}

/** The body that saves a shipping address. */
export interface ShippingAddressRequest {
  address: ShippingAddress;
}

/**
 * Either number may be missing, and 0 is a value of its own. Compare with undefined, as a
 * truthiness test would take a limit of 0 for a missing one.
 */
export interface BiddingPower {
  credit_limit?: number;
  bidding_power?: number;
}

export interface BuyingTotal {
  total?: number;
  total_with_premium?: number;
}

/**
 * The four groups are required but the numbers in them aren't: adding a missing total to 100 gives
 * NaN, so sums need a fallback.
 */
export interface BuyingTotals {
  winning_current_bids: BuyingTotal;
  winning_max_bids: BuyingTotal;
  losing_bids: BuyingTotal;
  completed_unpaid: BuyingTotal;
}

export interface SellingTotals {
  current_fixed_price_total: number;
  current_lots_total: number;
  sold_unpaid_lots_total: number;
}

export interface TrackingNumber {
  trackingId: string;
  vendor: string;
}

export interface AccountOrder {
  auctionId?: string;
  /**
   * May be text or a number, and 7 === "7" is false: bring both sides to text before comparing.
   */
  invoiceNumber?: string | number;
  totalAmount?: number;
  status?: string;
  shippingStatus?: string;
  dueDate?: string;
  paymentDate?: string;
  description?: string;
  trackingNumbers?: TrackingNumber[];
  usesCheckout: boolean;
  stripeCheckout?: string;
  pdfUrl?: string;
}

export interface PurchasedItem {
  auctionType?: string;
  auctionId?: string;
  dueDate?: string;
  externalPrimaryImageName?: string;
  primaryImageName?: string;
  invoiceId?: string;
  invoiceStatus?: string;
  lotId?: string;
  lotNumber?: number | string;
  metaSlug?: string;
  orderNumber?: string | number;
  /** Only for paid items. */
  purchaseDate?: string;
  price?: number;
  shippingStatus?: string;
  title?: string;
  trackingNumbers?: TrackingNumber[];
}

export interface PurchasedItems {
  purchases: PurchasedItem[];
  /**
   * Holds at most the total count, so paging can't rely on the page size or page count that
   * PageData has.
   */
  pageData: { totalCount?: number };
}

export interface PurchasesSummary {
  totalAmountDue?: number;
  numberUnpaidItems?: number;
  numberUnpaidOrders?: number;
}

export interface BalanceTransaction {
  userId: string;
  timestamp: string;
  currentBalance?: number;
  amountChanged?: number;
  operationType: string;
  auctionId: string;
  sellerStatementId: string;
  lotId: string;
  invoiceId: string;
  withdrawalType: string;
  stripeTransactionId: string;
  description: string;
  auctionName: string;
  /**
   * Required, yet it may be an empty object: check the slug or title before using it.
   */
  lotData: { id?: string; slug?: string; title?: string };
}

export interface BalanceTransactions {
  transactions: BalanceTransaction[];
  pageData: PageData;
}

/** What a reply lacks stays away. */
export interface BalanceSummary {
  currentBalance?: number;
  available?: number;
  pendingTotal?: number;
}

export interface BalanceWithdrawalStatus {
  hasUnpaidInvoices: boolean;
  requiresVerifiedTin: boolean;
  hasVerifiedTin: boolean;
  isOverThreshold: boolean;
}

export interface SellerPayoutData {
  /** "complete" once the payout account is set up. */
  status?: string;
  /** Where it is set up or edited. */
  url?: string;
}
