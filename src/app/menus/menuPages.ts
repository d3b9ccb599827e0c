import { getUserCashAccountBalance } from '../../api/account/balance';
import type { NavPageItem } from '../../config/navMenus';
import { OrvPageLinks, UserBalanceToPayoutsPageData } from '../../config/pageLinks';
import { AccountScreensEnums, AuctionTypeEnum, RootScreens } from '../../config/routes';
import { OrvDataTextId } from '../../config/testIds';
import type { Auction } from '../../types/auction';
import {
  checkIfClosedAuctionIsInExtendedBidding,
  makeAuctionBuyPageURL,
} from '../../utils/search/extendedBidding';
import { formatTestId } from '../../utils/testIds';

const testIds = OrvDataTextId.navBarLinks.auction;

/** Weakest first. */
const STATUSES = ['Completed', 'Preview', 'Active', 'Extended_Bidding'];

/** Gives each entry that has a drop-down a changed one. */
function mapDropDowns(
  pages: readonly NavPageItem[],
  change: (dropDown: NavPageItem[], page: NavPageItem) => NavPageItem[],
): NavPageItem[] {
  return pages.map((page) =>
    page.dropDown ? { ...page, dropDown: change(page.dropDown, page) } : page,
  );
}

/** The strongest status among the auctions of a kind. */
export function getAuctionStatus(auctions: readonly Auction[], kind: string): string {
  const statuses = auctions
    .filter(({ auctionType }) => auctionType === kind)
    .map(({ status, endTimestamp }) =>
      checkIfClosedAuctionIsInExtendedBidding(status, endTimestamp) ? 'Extended_Bidding' : status,
    );
  return STATUSES.findLast((status) => statuses.includes(status)) ?? 'Completed';
}

/** Marks the entries of the weekly and elite auctions with what is going on there. */
export function updateDropDownStatus(
  pages: readonly NavPageItem[],
  auctions: readonly Auction[],
): NavPageItem[] {
  const statuses = new Map<string | undefined, string>([
    [testIds.weekly, getAuctionStatus(auctions, AuctionTypeEnum.weekly)],
    [testIds.elite, getAuctionStatus(auctions, AuctionTypeEnum.elite)],
  ]);
  return mapDropDowns(pages, (dropDown) =>
    dropDown.map((entry) =>
      statuses.has(entry.id) ? { ...entry, status: statuses.get(entry.id) } : entry,
    ),
  );
}

/** Drops the account's entries that newer ones have replaced. */
export function filterMyAccountDropDownPages(pages: readonly NavPageItem[]): NavPageItem[] {
  return mapDropDowns(pages, (dropDown) =>
    dropDown
      .filter(({ title }) => title !== 'Selling' && title !== 'Orders')
      .map((entry) =>
        entry.title === 'BALANCE' && entry.extras
          ? {
              ...entry,
              extras: { ...entry.extras, extraTextGenerator: () => getUserCashAccountBalance() },
            }
          : entry,
      ),
  );
}

/** Shows "Payouts" at the end of the account menu in place of the balance. */
export function updateBalanceToPayoutsMyAccountDropDownPages(
  pages: readonly NavPageItem[],
): NavPageItem[] {
  return pages.map((page) => {
    if (page.param !== AccountScreensEnums.summary || !page.dropDown) return page;
    const isBalance = ({ param }: NavPageItem) => param === AccountScreensEnums.balance;
    const last = page.dropDown.findLastIndex(isBalance);
    const lastWithAmount = page.dropDown.findLastIndex((entry) => isBalance(entry) && entry.extras);
    if (last === -1) return page;

    const dropDown = page.dropDown.filter((_, index) => index !== last);
    if (lastWithAmount !== -1) dropDown.splice(lastWithAmount, 1);
    dropDown.splice(-2, 0, UserBalanceToPayoutsPageData);
    // Together with the amount goes the rule beneath it, which has taken its place.
    if (lastWithAmount !== -1) dropDown.splice(lastWithAmount, 1);
    return { ...page, dropDown };
  });
}

/** Takes the marketplace out of the menu, and from drop-downs what has a place of its own. */
export function removeMarketplaceAndVaultDropDownPages(
  pages: readonly NavPageItem[],
): NavPageItem[] {
  const { calendar, resultsAll, accountOffers, tarrowVaultCollection } = OrvPageLinks;
  const removed = [calendar, resultsAll, accountOffers, tarrowVaultCollection];
  const kept = mapDropDowns(pages, (dropDown) =>
    dropDown.filter(({ link }) => !removed.includes(link)),
  );
  const marketplace = kept.findIndex(({ link }) => link === OrvPageLinks.marketplace);
  return kept.filter((_, index) => index !== marketplace);
}

function makeThematicEntries(
  auctions: readonly Auction[],
  status: string,
  testIdPrefix: string,
): NavPageItem[] {
  return auctions
    .filter((auction) => auction.status === status)
    .map(({ auctionId, auctionType, title = '' }) => ({
      id: formatTestId(`${testIds.active}-${title}`),
      name: title,
      title,
      link: makeAuctionBuyPageURL(auctionId),
      status,
      testId: formatTestId(`${testIdPrefix}-${title}`),
      type: auctionType,
    }));
}

const FIXED_AUCTION_ENTRIES = 3;

/** Lists the thematic auctions of the moment behind the fixed entries of the auction menu. */
export function getBuyNavSubItems(
  pages: readonly NavPageItem[],
  thematicAuctions: readonly Auction[],
): NavPageItem[] {
  const thematic = [
    ...makeThematicEntries(thematicAuctions, 'Active', testIds.active),
    ...makeThematicEntries(thematicAuctions, 'Preview', testIds.preview),
  ];
  return pages.map((page) => {
    if (page.name !== RootScreens.buy) return page;
    const dropDown = [...(page.dropDown ?? [])];
    dropDown.splice(FIXED_AUCTION_ENTRIES, 0, ...thematic);
    return { ...page, dropDown, singleColumn: true, stretched: true };
  });
}

/** Names the marketplace by what it is now, and drops the vault. */
export function adaptNavItemsToPrivateSales(pages: readonly NavPageItem[]): NavPageItem[] {
  const { marketplace, tarrowVaultCollection, vaultAbout } = OrvPageLinks;
  return pages
    .map((page) => (page.link === marketplace ? { ...page, title: 'Private Sales' } : page))
    .filter(({ link }) => link !== tarrowVaultCollection && link !== vaultAbout);
}

/** Nothing says yet which entries are new: no caller has a second value. */
export function checkIfNewBadgeApplies(link?: string, isNew?: unknown): boolean {
  return Boolean(link && isNew);
}
