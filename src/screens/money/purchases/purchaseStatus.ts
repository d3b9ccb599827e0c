import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { PurchasedItem } from '../../../types/account';
import { type Gradient, gradients } from '../../../ui/theme/tokens';
import { isPastDue } from '../isPastDue';

interface Banner {
  text: string;
  gradient: Gradient;
}

const { red, green, yellow } = gradients;
const notShipped: Banner = { text: 'Not Yet Shipped', gradient: green };
const unpaid: Banner = { text: 'Unpaid', gradient: red };

const shippingBanners = new Map<string | undefined, Banner>([
  ['shipped', { text: 'Shipped', gradient: green }],
  ['vault', { text: 'Shipped to Norda Vault', gradient: green }],
]);

const invoiceBanners = new Map<string, Banner>([
  ['Draft', { text: 'Finalizing Invoice', gradient: green }],
  ['Payment_Failed', { text: 'Payment Failed', gradient: yellow }],
  ['Payment_Processing', { text: 'Payment Processing', gradient: green }],
  ['User_Submitted', { text: 'Pending', gradient: yellow }],
]);

/**
 * What the strip on a purchase tells: how far it is from being in the buyer's hands. Nothing where
 * that isn't known.
 */
export function getBannerData(item: PurchasedItem): Banner | undefined {
  const { invoiceStatus, shippingStatus, dueDate } = item;
  if (!invoiceStatus) return undefined;
  if (invoiceStatus === 'Paid') return shippingBanners.get(shippingStatus) ?? notShipped;
  if (invoiceStatus === 'Awaiting_Payment' && isPastDue(dueDate)) {
    return { text: 'Past Due', gradient: red };
  }
  return invoiceBanners.get(invoiceStatus) ?? unpaid;
}

type PurchaseAction = 'pay' | 'track' | 'vault';

/** Nothing can be paid while the invoice isn't final, or a payment is under way. */
const notPayable = ['Draft', 'Payment_Processing', 'User_Submitted'];

interface PurchaseButton {
  action: PurchaseAction;
  text: string;
  isDisabled: boolean;
}

/**
 * What the main button of a purchase does, and whether it can by now. There is none where it may be
 * paid or not.
 */
export function getButtonData(item: PurchasedItem): PurchaseButton | undefined {
  const { payNow, trackOrder, viewInNordaVault } = translationKeys.Purchases;
  const { invoiceStatus, shippingStatus, trackingNumbers, orderNumber } = item;
  if (!invoiceStatus) return undefined;
  if (invoiceStatus !== 'Paid') {
    const isDisabled = notPayable.includes(invoiceStatus) || !orderNumber;
    return { action: 'pay', text: appI18n.string(payNow), isDisabled };
  }
  if (shippingStatus === 'vault') {
    return { action: 'vault', text: appI18n.string(viewInNordaVault), isDisabled: false };
  }
  const isDisabled = shippingStatus !== 'shipped' || !trackingNumbers?.length;
  return { action: 'track', text: appI18n.string(trackOrder), isDisabled };
}

const formats = new Map<string | undefined, string>([
  ['Elite', translationKeys.Purchases.elite],
  ['Fixed_Price', translationKeys.Purchases.fixedPrice],
  ['Weekly', translationKeys.Purchases.weekly],
]);

export function getDisplayTextForAuctionType(auctionType?: string): string {
  return appI18n.string(formats.get(auctionType) ?? translationKeys.Purchases.auction);
}
