/*
 * Builds the session user from a table that pairs user fields with attribute names.
 */
import type { SessionUser } from '../../types/user';
import type { Reply } from '../normalizers/reply';

/**
 * Keyed by keyof SessionUser, so a field added to that type doesn't compile until it has an
 * attribute name here.
 */
const USER_FIELDS: Record<keyof SessionUser, string> = {
  id: 'sub',
  email: 'email',
  phoneNumber: 'phoneNumber',
  firstName: 'firstname',
  lastName: 'lastname',
  tarrowId: 'tarrowId',
  smsConsent: 'smsConsent',
  commission: 'commission',
  consignmentDirector: 'consignmentDirector',
  verifiedTin: 'verifiedTin',
  birthdate: 'birthdate',
};

/** The session's user from the server's attributes, each copied as it is. */
export function mapToUser(attributes: Reply): SessionUser {
  // Undefined attributes leave their field out, while null, false and '' are carried over.
  const fields = Object.entries(USER_FIELDS)
    .filter(([, attribute]) => attributes[attribute] !== undefined)
    .map(([field, attribute]) => [field, attributes[attribute]]);
  return Object.fromEntries(fields) as SessionUser;
}
