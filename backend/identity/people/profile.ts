/*
 * Serves the signed-in person's own record and saves changes to it. Each request is resolved to a
 * user of the directory through its token, and the changes are written straight into that object.
 * Two of the saving routes share `save`, which differs only in whether a step-up must have been
 * granted first.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import { type Fields, fieldsOf } from '../../core/fields';
import type { House } from '../../core/house';
import type { Desk } from '../desk';
import type { StepUp } from '../stepUp';
import type { User } from './user';

/** The user record as the users service names its fields. */
function recordOf(user: User): Fields {
  // Optional fields that aren't set are undefined and drop out of the JSON, so an account without
  // a commission has no such key.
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

const TEXT_FIELDS = {
  firstname: 'givenName',
  lastname: 'familyName',
  phoneNumber: 'phoneNumber',
  birthdate: 'birthdate',
} as const;

/** Takes over the fields that may be changed; others in the record are left alone. */
function change(user: User, values: Fields): void {
  // Walks the table, not the input, so unknown names are ignored: `{ firstname: 'Ann', commission:
  // 20 }` changes only `givenName`. An empty string is stored; a missing or non-text value changes
  // nothing.
  for (const [name, field] of Object.entries(TEXT_FIELDS)) {
    const value = values[name];
    if (typeof value === 'string') user[field] = value;
  }
  if (typeof values.smsConsent === 'boolean') user.smsConsent = values.smsConsent;
}

export function serveProfile(house: House, { directory }: Desk, stepUp: StepUp): void {
  const { http } = house;

  const requireUser = (request: FastifyRequest): User => {
    const user = directory.byId(house.requirePerson(request).id);
    if (!user) throw new Error('The token belongs to nobody');
    return user;
  };

  http.get('/api/attributes', (request) => recordOf(requireUser(request)));

  /** The app asks for a step-up only while its flag is on, and then needs it for every change. */
  const isStepUpOn = async () => {
    // Asks the house's own `/flags` route on every save, so a switched flag counts from the next
    // request. Any status but 200 reads as off.
    const reply = await http.inject('/flags');
    return reply.statusCode === 200 && fieldsOf(reply.json())['step-up-requirement'] === 'on';
  };

  const save = (request: FastifyRequest, reply: FastifyReply, needsStepUp: boolean) => {
    const user = requireUser(request);
    // Checked before `change`, so a refused request leaves the record untouched.
    if (needsStepUp && !stepUp.isGranted(user.id)) {
      return reply.code(403).send({ error: 'STEP_UP_REQUIRED' });
    }
    change(user, fieldsOf(request.body));
    return reply.send({ success: true });
  };
  http.post('/api/attributes', async (request, reply) => save(request, reply, await isStepUpOn()));
  http.post('/api/profile-attributes', (request, reply) => save(request, reply, true));

  http.post('/api/notification-preferences', (request) => {
    const { smsConsent } = fieldsOf(request.body);
    // Passes on the consent alone, so that this route, which asks for no step-up, can't change the
    // other fields. Without a boolean nothing changes, yet the answer is still a success.
    change(requireUser(request), { smsConsent });
    return { success: true };
  });
}
