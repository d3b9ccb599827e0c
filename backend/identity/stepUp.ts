/*
 * Keeps a time-limited grant for each user who has entered an e-mailed code. Initiate sends the
 * code, verify checks and spends it and records when the grant ends, and isGranted compares that
 * time with the present. Grants belong to the user id and not to a session, so a proof given on
 * one device counts on the person's others too.
 */
import type { FastifyReply } from 'fastify';
import { fieldsOf, textOf } from '../core/fields';
import type { House } from '../core/house';
import type { Desk } from './desk';
import type { User } from './people/user';

const QUARTER_HOUR = 15 * 60;

/** The second proof of identity that sensitive changes of an account need. */
export class StepUp {
  /** Until when (in milliseconds) each user's last proof is good. */
  #grants = new Map<string, number>();
  sessionSeconds = QUARTER_HOUR;

  constructor(private readonly desk: Desk) {}

  reset(): void {
    this.#grants.clear();
    this.sessionSeconds = QUARTER_HOUR;
  }

  isGranted(userId: string): boolean {
    // A user without a grant counts as 0, which is long past. Expired entries stay in the map
    // until a new proof or a reset.
    return (this.#grants.get(userId) ?? 0) > Date.now();
  }

  serve({ http }: House): void {
    const { codes, sessions } = this.desk;

    /** These two calls come with the access token, never with the id token. */
    const requireAccess = (token: string | undefined, reply: FastifyReply): User | undefined => {
      // The header must hold the bare token, without a scheme in front. A missing one becomes an
      // empty token, which readToken rejects for lacking three parts.
      const user = sessions.userOf(token ?? '', 'access');
      if (!user) reply.code(401).send({ message: 'Unauthorized' });
      return user;
    };

    http.post('/api/auth/step-up/initiate', (request, reply) => {
      const user = requireAccess(request.headers.authorization, reply);
      if (!user) return reply;
      if (!codes.send('step-up', user)) {
        return reply.code(400).send({ Error: { Code: 'LimitExceededException' } });
      }
      return reply.send({ success: true });
    });

    http.post('/api/auth/step-up/verify', (request, reply) => {
      const user = requireAccess(request.headers.authorization, reply);
      if (!user) return reply;
      const check = codes.check(
        'step-up',
        user,
        textOf(fieldsOf(request.body), 'verificationCode'),
      );
      if (check === 'too-many-attempts') {
        return reply.code(429).send({ data: { error: 'TOO_MANY_ATTEMPTS' } });
      }
      if (check !== 'right') {
        const error =
          check === 'expired' ? 'EXPIRED_VERIFICATION_CODE' : 'INVALID_VERIFICATION_CODE';
        return reply.code(400).send({ data: { error } });
      }
      codes.spend('step-up', user);
      // The default of 900 seconds becomes 900,000 milliseconds. A later change of sessionSeconds
      // doesn't move grants already given.
      this.#grants.set(user.id, Date.now() + this.sessionSeconds * 1000);
      return reply.send({ sessionTtl: this.sessionSeconds });
    });
  }
}
