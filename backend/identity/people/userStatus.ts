/*
 * Answers questions about an e-mail address without a token, and marks an older account as ready
 * to migrate. Both routes look for a Velmor account, so an address known only from an unlinked
 * Pexa user gets a 404.
 */
import type { FastifyInstance } from 'fastify';
import { fieldsOf, textOf } from '../../core/fields';
import type { Desk } from '../desk';

/** What the app asks about an address before anybody is signed in. */
export function serveUserStatus(http: FastifyInstance, { directory }: Desk): void {
  http.post('/api/user/status', (request, reply) => {
    const body = fieldsOf(request.body);
    // The captcha is optional, but once the key is present both of its texts must be filled.
    if ('recaptcha' in body) {
      const captcha = fieldsOf(body.recaptcha);
      if (!textOf(captcha, 'token') || !textOf(captcha, 'siteKey')) {
        return reply.code(400).send({ message: 'Invalid captcha result' });
      }
    }
    const user = directory.account(textOf(body, 'email'));
    if (!user) return reply.code(404).send({ message: 'Email Not Found' });
    const { forceChangePassword, emailVerified, velmorVersion } = user;
    // For an older account `velmorVersion` is undefined and therefore missing from the JSON.
    return reply.send({ forceChangePassword, emailVerified, velmorVersion });
  });

  http.post('/api/user/prep-for-migration', (request, reply) => {
    const user = directory.account(textOf(fieldsOf(request.body), 'email'));
    if (!user) return reply.code(404).send({ message: 'Email Not Found' });
    user.readyToMigrate = true;
    return reply.send({ success: true });
  });
}
