import type { ComponentType } from 'react';
import { lazyScreen } from '../../frame/lazyScreen';
import Home from '../../screens/home/Home';
import { Placeholder } from '../../screens/Placeholder';
import { UpdateApp } from '../UpdateApp';

const AuctionItem = lazyScreen(() =>
  import('../../screens/lot/AuctionItem').then((room) => room.default),
);
const LoginRedirect = lazyScreen(() =>
  import('../../auth/LoginRedirect').then((room) => room.LoginRedirect),
);

/** Every page of the app by name. Screens are fetched when they first open. */
export const ScreenRegistry = {
  About: Placeholder,
  Arbitration: Placeholder,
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
  Calendar: Placeholder,
  Checkout: lazyScreen(() =>
    import('../../screens/checkout/Checkout').then((room) => room.default),
  ),
  CombinedShop: lazyScreen(() =>
    import('../../screens/buy/CombinedShop').then((room) => room.default),
  ),
  Comics: Placeholder,
  DeleteAccount: Placeholder,
  Kelvara: Placeholder,
  Confirmation: lazyScreen(() =>
    import('../../screens/checkout/confirmation/Confirmation').then((room) => room.default),
  ),
  ContactUs: Placeholder,
  CreditLimitIncreaseRequest: Placeholder,
  FixedPriceItem: lazyScreen(() =>
    import('../../screens/marketplace/FixedPriceItem').then((room) => room.default),
  ),
  FrequentlyAskedQuestions: Placeholder,
  Velmor100: Placeholder,
  VelmorApp: Placeholder,
  Home,
  IRSForm1099k: Placeholder,
  LoginRedirect,
  MeetOurExperts: Placeholder,
  MyAccount: lazyScreen(() =>
    import('../../screens/account/MyAccount').then((room) => room.default),
  ),
  NotFound: Placeholder,
  NoticeOfDispute: Placeholder,
  PayoutRequest: Placeholder,
  PrivacyNotice: Placeholder,
  PrivateSales: Placeholder,
  OldPrivacyNoticeTill2024: Placeholder,
  SellOnVelmor: Placeholder,
  SellSubmissionSuccess: Placeholder,
  SellWithUs: Placeholder,
  Shop: lazyScreen(() => import('../../screens/buy/Shop').then((room) => room.default)),
  UpdateApp,
  UserAgreement: Placeholder,
  Vault: Placeholder,
} satisfies Record<string, ComponentType>;
