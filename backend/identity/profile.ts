/*
 * Gives signed-in people their own record and takes changes to it. Each handler finds the user
 * through the request's token and hands the body to `change`, which alone decides what may be
 * written. The user is the directory's own object, so a change shows in the next read without a
 * separate save.
 */
import type { FastifyRequest } from 'fastify';
import type { House } from '../core/house';
import type { Desk } from './desk';
import { type Fields, fieldsOf } from './fields';
import type { StepUp } from './stepUp';
import type { User } from './user';

/** The user record as the users service names its fields. */
function recordOf(user: User): Fields {
  return {
    sub: user.id,
    email: user.email,
    phoneNumber: user.phoneNumber,
    firstname: user.givenName,
    lastname: user.familyName,
    tarrowId: user.tarrowId,
    smsConsent: user.smsConsent,
    commission: user.commission,
    consignmentDirector: user.consignmentDirector,
    verifiedTin: user.verifiedTin,
    birthdate: user.birthdate,
  };
}

/**
 * Record names on the left, user fields on the right. `as const` keeps the field names as literal
 * types, which lets `user[field]` below accept a string.
 */
const TEXT_FIELDS = {
  firstname: 'givenName',
  lastname: 'familyName',
  phoneNumber: 'phoneNumber',
  birthdate: 'birthdate',
} as const;

/** Takes over the fields that may be changed; others in the record are left alone. */
function change(user: User, values: Fields): void {
  for (const [name, field] of Object.entries(TEXT_FIELDS)) {
    const value = values[name];
    // An empty string passes and clears the field's text; null, numbers and missing values leave
    // it as it was.
    if (typeof value === 'string') user[field] = value;
  }
  if (typeof values.smsConsent === 'boolean') user.smsConsent = values.smsConsent;
}

export function serveProfile(house: House, { directory }: Desk, stepUp: StepUp): void {
  const { http } = house;

  // A token can be accepted while the directory has no user with its id, so the lookup is checked
  // as well.
  const requireUser = (request: FastifyRequest): User => {
    const user = directory.byId(house.requirePerson(request).id);
    if (!user) throw new Error('The token belongs to nobody');
    return user;
  };

  http.get('/api/attributes', (request) => recordOf(requireUser(request)));

  http.post('/api/attributes', (request) => {
    change(requireUser(request), fieldsOf(request.body));
    return { success: true };
  });

  http.post('/api/profile-attributes', (request, reply) => {
    const user = requireUser(request);
    // The grant is looked up by user id and must come before `change`, so that a 403 means nothing
    // was written.
    if (!stepUp.isGranted(user.id)) {
      return reply.code(403).send({ error: 'STEP_UP_REQUIRED' });
    }
    change(user, fieldsOf(request.body));
    return reply.send({ success: true });
  });

  http.post('/api/notification-preferences', (request) => {
    const { smsConsent } = fieldsOf(request.body);
    // Narrows the body to one field, so a name or phone number sent along is ignored.
    change(requireUser(request), { smsConsent });
    return { success: true };
  });
}
