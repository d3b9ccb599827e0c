import { OrvPageLinks } from '../../config/pageLinks';
import type { ScreenRegistry } from './ScreenRegistry';

/** The root route that shows a page of the registry in the browser build. */
export const REGISTRY_ROUTE = 'registryPage';

interface BrowserPage {
  name: keyof typeof ScreenRegistry;
  path: string;
  /** The page has lists or a scroll area of its own, which the frame must not stretch. */
  scrollsItself?: true;
}

/**
 * Pages that no navigator of the phone holds. A browser shows them under the site's own path, or
 * under their name where the site has none. Of two paths, the first one stays in the address.
 */
export const browserPages: readonly BrowserPage[] = [
  { name: 'About', path: OrvPageLinks.about },
  { name: 'Arbitration', path: '/arbitration' },
  { name: 'BulkBid', path: OrvPageLinks.bulkBid, scrollsItself: true },
  { name: 'Calendar', path: OrvPageLinks.calendar },
  { name: 'Comics', path: OrvPageLinks.comics },
  { name: 'DeleteAccount', path: OrvPageLinks.deleteAccount },
  { name: 'Kelvara', path: OrvPageLinks.kelvara },
  { name: 'ContactUs', path: OrvPageLinks.contact },
  { name: 'CreditLimitIncreaseRequest', path: OrvPageLinks.bidLimitRequest },
  { name: 'CreditLimitIncreaseRequest', path: OrvPageLinks.creditRequest },
  { name: 'FrequentlyAskedQuestions', path: OrvPageLinks.faq },
  { name: 'Velmor100', path: OrvPageLinks.velmor100 },
  { name: 'VelmorApp', path: OrvPageLinks.velmorApp },
  { name: 'IRSForm1099k', path: OrvPageLinks.sellerTinForm },
  { name: 'LoginRedirect', path: '/LoginRedirect' },
  { name: 'MeetOurExperts', path: OrvPageLinks.meetOurExperts },
  { name: 'NotFound', path: '/NotFound' },
  { name: 'NoticeOfDispute', path: OrvPageLinks.noticeOfDispute, scrollsItself: true },
  { name: 'PayoutRequest', path: OrvPageLinks.payoutRequest },
  { name: 'PrivacyNotice', path: OrvPageLinks.privacy, scrollsItself: true },
  { name: 'PrivateSales', path: OrvPageLinks.privateSales },
  { name: 'OldPrivacyNoticeTill2024', path: OrvPageLinks.oldprivacy, scrollsItself: true },
  { name: 'SellOnVelmor', path: OrvPageLinks.sell },
  { name: 'SellSubmissionSuccess', path: OrvPageLinks.sellSuccess },
  { name: 'SellWithUs', path: '/sell-with-us' },
  { name: 'UserAgreement', path: OrvPageLinks.userAgreement, scrollsItself: true },
  { name: 'Vault', path: OrvPageLinks.vaultAbout },
];
