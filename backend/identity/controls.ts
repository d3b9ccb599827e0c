/*
 * Adds two control routes that act on the running sign-in service. One sets how long tokens and
 * step-up sessions last, the other has the sessions refuse one user, found by e-mail address.
 */
import type { FastifyInstance } from 'fastify';
import { fieldsOf, textOf } from '../core/fields';
import { openControls } from '../core/localOnly';
import type { Desk } from './desk';
import type { StepUp } from './stepUp';

/** What tests and people can change about signing in while the house runs. */
export function serveControls(http: FastifyInstance, desk: Desk, stepUp: StepUp): void {
  openControls(http, (controls) => {
    controls.post('/identity', (request) => {
      const { tokenSeconds, stepUpSeconds } = fieldsOf(request.body);
      // A field that is absent or not a number leaves its setting alone, so an empty body just
      // reads both values back.
      if (typeof tokenSeconds === 'number') desk.sessions.tokenSeconds = tokenSeconds;
      if (typeof stepUpSeconds === 'number') stepUp.sessionSeconds = stepUpSeconds;
      return { tokenSeconds: desk.sessions.tokenSeconds, stepUpSeconds: stepUp.sessionSeconds };
    });

    controls.post('/identity/refuse', (request, reply) => {
      const user = desk.directory.account(textOf(fieldsOf(request.body), 'email'));
      if (!user) return reply.code(404).send({ message: 'Nobody has this address' });
      desk.sessions.refuse(user.id);
      return reply.send({ email: user.email });
    });
  });
}
