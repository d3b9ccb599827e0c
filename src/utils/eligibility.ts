import type { ShippingAddress } from '../types/account';
import type { SessionUser } from '../types/user';

/** Why a user can't bid: each reason stands for itself. */
export interface BidEligibility {
  profileIncomplete: boolean;
  isNotLoggedIn: boolean;
  hasNoPaymentInfo: boolean;
  hasNoShipping: boolean;
}

// What profiles hold whose owner never filled them in.
const PLACEHOLDER_FIRST_NAMES = ['undefined', 'FirstName'];
const PLACEHOLDER_LAST_NAMES = ['undefined', 'LastName'];
const PLACEHOLDER_PHONE = '+1555';

type Profile = Pick<SessionUser, 'firstName' | 'lastName' | 'phoneNumber'> | null | undefined;

export function hasFullName(user: Profile): boolean {
  const { firstName, lastName } = user ?? {};
  if (!firstName || !lastName) return false;
  return !PLACEHOLDER_FIRST_NAMES.includes(firstName) && !PLACEHOLDER_LAST_NAMES.includes(lastName);
}

export function hasPhoneNumber(user: Profile): boolean {
  return Boolean(user?.phoneNumber) && validateNumberInput(user?.phoneNumber);
}

export function checkIfUserCanBidOnLot(
  isSignedIn: boolean,
  user: Profile,
  hasShipping: boolean,
  hasPayment: boolean,
): BidEligibility {
  return {
    profileIncomplete: !hasFullName(user) || !hasPhoneNumber(user),
    isNotLoggedIn: !isSignedIn,
    hasNoPaymentInfo: !hasPayment,
    hasNoShipping: !hasShipping,
  };
}

/** False for a placeholder phone number. An empty text passes: forms test that apart. */
export function validateNumberInput(phoneNumber = ''): boolean {
  return !phoneNumber.includes(PLACEHOLDER_PHONE);
}

/** Whether an address is complete enough to ship to. */
export function checkIfUserHasShipping(address?: Partial<ShippingAddress> | null): boolean {
  return Boolean(
    address?.country && address.city && address.line1 && address.postal_code && address.state,
  );
}
