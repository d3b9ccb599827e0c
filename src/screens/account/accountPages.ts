import { PageNames } from '../../config/pageNames';
import { AccountScreensEnums, AccountTabEnums } from '../../config/routes';
import type { AccountRouteParams } from '../../types/routes';
import { checkIfScreenExists } from '../../utils/account/accountScreens';

/** The path of the page that a signed-in user gets for a name. */
export function getAccountPage(pageName?: string): string {
  return checkIfScreenExists(true, pageName && `/${PageNames.account}/${pageName}`);
}

/** The page that stands in for one of the marketplace while that is closed. */
export function getStandIn(
  { pageName, tabName }: AccountRouteParams,
  hasMarketplace: boolean,
): AccountRouteParams | undefined {
  if (hasMarketplace) return undefined;
  const { offers, summary, paymentReceived } = AccountScreensEnums;
  if (pageName === offers) return { pageName: summary };
  const isClosedTab = tabName === AccountTabEnums.fixedPrice && pageName !== paymentReceived;
  return pageName && isClosedTab ? { pageName, tabName: AccountTabEnums.auction } : undefined;
}
