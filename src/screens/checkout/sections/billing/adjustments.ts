/*
 * Turns the adjustments of an order into rows of a title and an amount for the billing summary.
 * The map holds translation keys, not finished texts, and a key is translated each time a row is
 * made. Coupons never reach the map, and a category without an entry gets the general title.
 */
import { OrderAdjustmentCategories } from '../../../../api/enums';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderAdjustment } from '../../../../types/checkout';

const { billingSummary } = translationKeys.checkout;

const titles = new Map<string, string>([
  [OrderAdjustmentCategories.Advance, billingSummary.advanceAdjustment],
  [OrderAdjustmentCategories.Lot, billingSummary.lotAdjustment],
  [OrderAdjustmentCategories.Shipping, billingSummary.shippingAdjustment],
  [OrderAdjustmentCategories.Handling, billingSummary.handlingAdjustment],
  [OrderAdjustmentCategories.Insurance, billingSummary.insuranceAdjustment],
  [OrderAdjustmentCategories.Offset, billingSummary.offsetAdjustment],
  [OrderAdjustmentCategories.Balance, billingSummary.balanceAdjustment],
  [OrderAdjustmentCategories.Credits, billingSummary.creditsAdjustment],
  [OrderAdjustmentCategories.PartialPayment, billingSummary.partialPaymentAdjustment],
]);

/** What an adjustment is called. A coupon goes by its code. */
export function mapAdjustmentCategoryToTitle({ category, metadata }: OrderAdjustment): string {
  // The code is shown as it is, without translation. The word 'Coupon' steps in when the metadata
  // or its code is null or undefined.
  if (category === OrderAdjustmentCategories.Coupon) return metadata?.couponCode ?? 'Coupon';
  return appI18n.string(titles.get(category) ?? billingSummary.otherAdjustment);
}

export interface RowItem {
  title: string;
  amount: number;
  /** Whether there is an amount at all. Rows without one are shown, too. */
  showRow: boolean;
}

/**
 * Keeps the order and the number of the adjustments. An amount of -15 gives `showRow` true, while
 * 0 and undefined both give false, so whoever needs to tell those two apart must look at `amount`.
 */
export function mapAdjustmentsToRowItemFormat(adjustments: OrderAdjustment[]): RowItem[] {
  return adjustments.map((adjustment) => ({
    title: mapAdjustmentCategoryToTitle(adjustment),
    amount: adjustment.amount,
    showRow: Boolean(adjustment.amount),
  }));
}
