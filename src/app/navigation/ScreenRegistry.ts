/*
 * Maps page names to the components that the navigators and the browser's registry route show.
 * Entries made with lazyScreen import their module on demand, while the others go in as they were
 * imported. The satisfies clause checks the values but keeps the exact keys, from which
 * browserPages takes its allowed names, so a renamed key has to be renamed there as well. The
 * content pages are spread first, so an entry below with the same name would win.
 */
import type { ComponentType } from 'react';
import { lazyScreen } from '../../frame/lazyScreen';
import { contentPages } from '../../screens/content/contentPages';
import Home from '../../screens/home/Home';
import { AuctionItem, MyAccount } from '../../screens/nextScreens';
import { UpdateApp } from '../UpdateApp';

/**
 * The promise has to give the component and not the module, so this one picks a named export where
 * the others pick the default.
 */
const LoginRedirect = lazyScreen(() =>
  import('../../auth/LoginRedirect').then((room) => room.LoginRedirect),
);

/** Every page of the app by name. Screens are fetched when they first open. */
export const ScreenRegistry = {
  ...contentPages,
  AuctionDetails: lazyScreen(() =>
    import('../../screens/home/auctions/details/AuctionDetails').then((room) => room.default),
  ),
  AuctionsCalendar: lazyScreen(() =>
    import('../../screens/home/auctions/calendar/AuctionCalendar').then((room) => room.default),
  ),
  AuctionItem,
  AuctionsResults: lazyScreen(() =>
    import('../../screens/home/auctions/calendar/AuctionResults').then((room) => room.default),
  ),
  BulkBid: lazyScreen(() => import('../../screens/lot/bulk/BulkBid').then((room) => room.default)),
  Checkout: lazyScreen(() =>
    import('../../screens/checkout/Checkout').then((room) => room.default),
  ),
  CombinedShop: lazyScreen(() =>
    import('../../screens/buy/CombinedShop').then((room) => room.default),
  ),
  Confirmation: lazyScreen(() =>
    import('../../screens/checkout/confirmation/Confirmation').then((room) => room.default),
  ),
  FixedPriceItem: lazyScreen(() =>
    import('../../screens/marketplace/FixedPriceItem').then((room) => room.default),
  ),
  Home,
  LoginRedirect,
  MyAccount,
  Shop: lazyScreen(() => import('../../screens/buy/Shop').then((room) => room.default)),
  UpdateApp,
} satisfies Record<string, ComponentType>;
