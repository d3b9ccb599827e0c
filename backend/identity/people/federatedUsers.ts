/*
 * Lets a signed-in Pexa user open a Velmor account, or a person drop their Pexa link. Both routes
 * find the user through the token and change the shared directory, which decides where the next
 * Pexa sign-in arrives.
 */
import { fieldsOf, textOf } from '../../core/fields';
import type { House } from '../../core/house';
import type { Desk } from '../desk';
import { isUnlinkedPexaUser, PEXA } from './directory';
import { createUser } from './user';

/** Makes a Velmor account for a signed-in Pexa user, and undoes the link between the two. */
export function serveFederatedUsers(house: House, { directory }: Desk): void {
  house.http.post('/api/federated-users/', (request, reply) => {
    const pexaUser = directory.byId(house.requirePerson(request).id);
    const body = fieldsOf(request.body);
    // The Pexa user's own username starts with `pexa_`, so `account` can't find that user here,
    // only a Velmor account with the same e-mail address.
    if (
      !pexaUser ||
      !isUnlinkedPexaUser(pexaUser) ||
      textOf(body, 'providerName') !== PEXA ||
      directory.account(pexaUser.email)
    ) {
      return reply.code(400).send({ message: 'The account exists or the user is none of Pexa' });
    }
    const { email, givenName, familyName } = pexaUser;
    const phoneNumber = textOf(body, 'phoneNumber') || undefined;
    // The new account carries no Pexa identity, so Pexa sign-ins still arrive as the `pexa_` user
    // until the two are linked.
    directory.add(createUser({ email, givenName, familyName, phoneNumber, emailVerified: true }));
    return reply.send({ success: true });
  });

  house.http.post('/api/federated-users/unlink', (request, reply) => {
    const user = directory.byId(house.requirePerson(request).id);
    if (!user || textOf(fieldsOf(request.body), 'provider_name') !== PEXA) {
      return reply.code(400).send({ message: 'Unknown provider' });
    }
    user.identities = user.identities.filter(({ providerName }) => providerName !== PEXA);
    return reply.send({ success: true });
  });
}
