/** The signed-in user. One whose `email` is an empty text counts as signed out. */
export interface SessionUser {
  id: string;
  email: string;
  phoneNumber?: string;
  firstName?: string;
  lastName?: string;
  tarrowId?: string;
  smsConsent?: boolean;
  commission?: number;
  consignmentDirector?: string;
  verifiedTin?: boolean;
  birthdate?: string;
}

/** What waits for the user in the account area. */
export interface UserAccountBadges {
  hasNotification?: boolean;
  offerNotifications?: { hasCounterOffers?: boolean };
  sellingNotifications?: { hasOffers?: boolean; hasCounterOffers?: boolean };
}
