import { lazyScreen } from '../../frame/lazyScreen';

/** Notices, forms and information pages, which only browsers show. */
export const contentPages = {
  About: lazyScreen(() => import('./site/sitePages').then((room) => room.About)),
  Arbitration: lazyScreen(() => import('./site/Arbitration').then((room) => room.Arbitration)),
  Calendar: lazyScreen(() => import('./forms/Calendar').then((room) => room.Calendar)),
  Comics: lazyScreen(() => import('./site/sitePages').then((room) => room.Comics)),
  ContactUs: lazyScreen(() => import('./forms/ContactUs').then((room) => room.ContactUs)),
  CreditLimitIncreaseRequest: lazyScreen(() =>
    import('./forms/CreditLimitIncreaseRequest').then((room) => room.CreditLimitIncreaseRequest),
  ),
  DeleteAccount: lazyScreen(() =>
    import('./forms/DeleteAccount').then((room) => room.DeleteAccount),
  ),
  FrequentlyAskedQuestions: lazyScreen(() =>
    import('./site/FrequentlyAskedQuestions').then((room) => room.FrequentlyAskedQuestions),
  ),
  IRSForm1099k: lazyScreen(() => import('./forms/IRSForm1099k').then((room) => room.IRSForm1099k)),
  Kelvara: lazyScreen(() => import('./site/sitePages').then((room) => room.Kelvara)),
  MeetOurExperts: lazyScreen(() =>
    import('./site/MeetOurExperts').then((room) => room.MeetOurExperts),
  ),
  NotFound: lazyScreen(() => import('./NotFound').then((room) => room.NotFound)),
  NoticeOfDispute: lazyScreen(() =>
    import('./legal/NoticeOfDispute').then((room) => room.NoticeOfDispute),
  ),
  OldPrivacyNoticeTill2024: lazyScreen(() =>
    import('./legal/privacyNotices').then((room) => room.OldPrivacyNoticeTill2024),
  ),
  PayoutRequest: lazyScreen(() =>
    import('./forms/PayoutRequest').then((room) => room.PayoutRequest),
  ),
  PrivacyNotice: lazyScreen(() =>
    import('./legal/privacyNotices').then((room) => room.PrivacyNotice),
  ),
  PrivateSales: lazyScreen(() => import('./site/PrivateSales').then((room) => room.PrivateSales)),
  SellOnVelmor: lazyScreen(() => import('./forms/SellOnVelmor').then((room) => room.SellOnVelmor)),
  SellSubmissionSuccess: lazyScreen(() =>
    import('./site/SellSubmissionSuccess').then((room) => room.SellSubmissionSuccess),
  ),
  SellWithUs: lazyScreen(() => import('./forms/SellWithUs').then((room) => room.SellWithUs)),
  UserAgreement: lazyScreen(() =>
    import('./legal/UserAgreement').then((room) => room.UserAgreement),
  ),
  Vault: lazyScreen(() => import('./site/sitePages').then((room) => room.Vault)),
  Velmor100: lazyScreen(() => import('./site/sitePages').then((room) => room.Velmor100)),
  VelmorApp: lazyScreen(() => import('./site/sitePages').then((room) => room.VelmorApp)),
};
