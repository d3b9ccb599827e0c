import { appI18n, translationKeys } from '../../../i18n/i18n';

/** Digits with at most one point among them, and blanks around them. */
const AMOUNT = /^\s*(\d+\.?\d*|\.\d+)\s*$/;

/** Refuses whatever isn't an amount above 0. How much may be withdrawn, the service knows. */
export function validateWithdraw({ withdrawalAmount }: { withdrawalAmount: string }) {
  if (AMOUNT.test(withdrawalAmount) && Number(withdrawalAmount) > 0) return {};
  const message = appI18n.string(translationKeys.Account.balance.errors.invalidAmount);
  return { withdrawalAmount: message };
}
