/**
 * Supplies the wording for searching and for saving a search with its notifications, under the key
 * `search`. Some sentences depend on the layout: `termsOfService` speaks of the number above, so
 * the phone number has to stand before it, and `noLoginSaveSearchSubheading` speaks of a button
 * below. The consent covers marketing messages, so `termsOfService` and `notificationAgreement`
 * should keep saying the same.
 */
export const search = {
  bannerHeader: 'No More Listings at This Time',
  bannerText: 'Save this search to get notified when new listings match your criteria',
  dailyEmailNotifications: 'Daily Email Notifications',
  dailySMSNotifications: 'Daily SMS Notifications',
  getNotified: 'Get notified every 24hrs when new listings match your criteria',
  moreCategories: 'More Categories',
  noDataHeading: 'No Results Found',
  noLoginSaveSearchErrorHeading: 'Must be signed in to save a search',
  noLoginSaveSearchSubheading:
    'Click the button below to sign in or create an account to start saving searches',
  notificationAgreement: 'Opt in to receive notifications, transactional, and marketing SMS',
  notificationPreferences: 'Notification Preferences',
  placeholder: 'Search all lots and listings',
  popularCategories: 'Popular Categories',
  saveSearch: 'Save Search',
  searchSaved: 'Saved',
  searchCriteria: 'Search Criteria',
  termsOfService:
    'I agree to receive texts and SMS from Velmor, including autodialed and marketing messages, at the number above. My consent is not a condition of purchase.',
  termsOfServiceError: 'Please agree to the Terms of Service',
};
