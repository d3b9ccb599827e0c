import type { ComponentType } from 'react';
import { accountDropDown } from './account/dropDown';
import type { ExtraTextType } from './enums';
import { OrvPageLinks } from './pageLinks';
import { AccountScreensEnums, RootScreens } from './routes';
import { OrvDataTextId } from './testIds';

/** One entry of a navigation menu. */
export interface NavPageItem {
  /** "divider" and "dividerHeading" mark a separator and the heading of a section. */
  title: string;
  subtitle?: string;
  name: string;
  /** Where the entry leads. "null" marks one that opens nothing. */
  link: string;
  /** What identifies the target: a path, or an account page. */
  param?: string;
  id?: string;
  testId?: string;
  /** The state of an entry's auction, shown as a badge, and its kind. */
  status?: string;
  type?: string;
  blank?: boolean;
  hideOnMobile?: boolean;
  hideOnDesktop?: boolean;
  dropDown?: NavPageItem[];
  /** A value beside the title, which may have to be fetched. */
  extras?: {
    extraTextType?: ExtraTextType;
    extraTextGenerator?: () => Promise<string | number | null | undefined>;
  };
  Icon?: ComponentType;
  /** Layout of the drop-down in the desktop bar. */
  singleColumn?: boolean;
  stretched?: boolean;
}

const testIds = OrvDataTextId.navBarLinks;
const screens = AccountScreensEnums;

const separator: NavPageItem = {
  title: 'divider',
  name: 'divider',
  link: 'null',
  testId: testIds.divider,
};

/** An entry that is named as its title and identified by its path. */
function page(title: string, link: string, testId: string): NavPageItem {
  return { title, name: title, link, param: link, testId };
}

const browseAll = page('Browse All', OrvPageLinks.buy, testIds.auction.viewAll);
const browseAllWithId = { ...browseAll, id: testIds.auction.viewAll };

const auctionKinds: NavPageItem[] = [
  {
    ...page('Weekly Auctions', OrvPageLinks.auctionWeekly, testIds.auction.weekly),
    id: testIds.auction.weekly,
  },
  {
    ...page('Elite Auctions', OrvPageLinks.auctionElite, testIds.auction.elite),
    id: testIds.auction.elite,
  },
];

/** Further entries of the site's auction menu. */
const resources: NavPageItem[] = [
  separator,
  { title: 'Resources', name: 'Resources', link: 'null', testId: testIds.auction.resources },
  page('How It Works', OrvPageLinks.about, testIds.auction.about),
  page('Comics', OrvPageLinks.comics, testIds.auction.comics),
  page('Mobile App', OrvPageLinks.velmorApp, testIds.auction.velmorApp),
];

function browsingPages(auctionDropDown: NavPageItem[]): NavPageItem[] {
  const marketplace = { link: OrvPageLinks.marketplace, param: OrvPageLinks.marketplace };
  return [
    {
      ...page('Auctions', OrvPageLinks.buy, testIds.auction.auction),
      name: RootScreens.buy,
      dropDown: auctionDropDown,
    },
    {
      ...marketplace,
      title: 'Private Sales',
      name: 'marketplace',
      testId: testIds.auction.auction,
      dropDown: [page('Browse All', OrvPageLinks.marketplace, testIds.auction.auction)],
    },
    { ...page('Calendar', OrvPageLinks.calendar, testIds.sellPage.calendar), blank: false },
    page('Results', OrvPageLinks.resultsAll, testIds.auction.results),
  ];
}

const signIn: NavPageItem = {
  ...page('Sign In', OrvPageLinks.signIn, testIds.signIn),
  param: screens.signIn,
};
const sell = page('Sell', OrvPageLinks.sell, testIds.sellPage.sellNow);

type NavMenuName = 'nonUserV2ForMobileApp' | 'userV2ForMobileApp' | 'nonUserV2' | 'userV2';

/** The menus of the navigation bar, signed out and signed in: of the app, then of the site. */
export const PageDataForNavBarV2: Record<NavMenuName, NavPageItem[]> = {
  nonUserV2ForMobileApp: [
    ...browsingPages([browseAllWithId, ...auctionKinds, separator]),
    signIn,
    sell,
  ],
  userV2ForMobileApp: [...browsingPages([browseAll, ...auctionKinds]), sell],
  nonUserV2: [...browsingPages([browseAllWithId, ...auctionKinds, ...resources]), signIn, sell],
  userV2: [
    ...browsingPages([browseAll, ...auctionKinds, ...resources]),
    {
      title: 'Account',
      name: RootScreens.account,
      link: OrvPageLinks.accountSummary,
      param: screens.summary,
      testId: testIds.account.account,
      dropDown: accountDropDown,
    },
    sell,
  ],
};
