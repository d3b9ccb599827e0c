import { lazyScreen } from '../../frame/lazyScreen';
import { Placeholder } from '../Placeholder';

/** Notices, forms and information pages, which only browsers show. */
export const contentPages = {
  About: Placeholder,
  Arbitration: Placeholder,
  Calendar: lazyScreen(() => import('./forms/Calendar').then((room) => room.Calendar)),
  Comics: Placeholder,
  ContactUs: lazyScreen(() => import('./forms/ContactUs').then((room) => room.ContactUs)),
  CreditLimitIncreaseRequest: lazyScreen(() =>
    import('./forms/CreditLimitIncreaseRequest').then((room) => room.CreditLimitIncreaseRequest),
  ),
  DeleteAccount: lazyScreen(() =>
    import('./forms/DeleteAccount').then((room) => room.DeleteAccount),
  ),
  FrequentlyAskedQuestions: Placeholder,
  IRSForm1099k: lazyScreen(() => import('./forms/IRSForm1099k').then((room) => room.IRSForm1099k)),
  Kelvara: Placeholder,
  MeetOurExperts: Placeholder,
  NotFound: Placeholder,
  NoticeOfDispute: Placeholder,
  OldPrivacyNoticeTill2024: lazyScreen(() =>
    import('./legal/OldPrivacyNoticeTill2024').then((room) => room.OldPrivacyNoticeTill2024),
  ),
  PayoutRequest: lazyScreen(() =>
    import('./forms/PayoutRequest').then((room) => room.PayoutRequest),
  ),
  PrivacyNotice: lazyScreen(() =>
    import('./legal/PrivacyNotice').then((room) => room.PrivacyNotice),
  ),
  PrivateSales: Placeholder,
  SellOnVelmor: lazyScreen(() => import('./forms/SellOnVelmor').then((room) => room.SellOnVelmor)),
  SellSubmissionSuccess: Placeholder,
  SellWithUs: lazyScreen(() => import('./forms/SellWithUs').then((room) => room.SellWithUs)),
  UserAgreement: lazyScreen(() =>
    import('./legal/UserAgreement').then((room) => room.UserAgreement),
  ),
  Vault: Placeholder,
  Velmor100: Placeholder,
  VelmorApp: Placeholder,
};
