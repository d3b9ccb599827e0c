import { randomBytes, randomUUID } from 'node:crypto';
import { textOf } from '../core/fields';
import type { Directory } from './people/directory';
import { attributesOf, type User } from './people/user';
import { CLIENT_ID, ISSUER } from './pool';
import { Refusal } from './refusal';
import { readToken, signToken } from './tokens';

interface Session {
  id: string;
  userId: string;
  refreshToken: string;
  startedAt: number;
  state: 'open' | 'signed-out' | 'refused';
}

export interface Tokens {
  AccessToken: string;
  IdToken: string;
  RefreshToken?: string;
  ExpiresIn: number;
  TokenType: 'Bearer';
}

export type TokenUse = 'id' | 'access';

const HOUR = 3600;

/**
 * Who is signed in, and the tokens that prove it. Tokens keep the real time: the house's clock is
 * moved on to see lots end, and that must not sign everybody out.
 */
export class Sessions {
  #sessions = new Map<string, Session>();
  tokenSeconds = HOUR;

  constructor(private readonly directory: Directory) {}

  /**
   * Sessions outlive a reset, as the ready-made people do: an open page stays signed in. Those that
   * were signed out or refused are good again.
   */
  reset(): void {
    this.tokenSeconds = HOUR;
    for (const session of this.#sessions.values()) session.state = 'open';
  }

  start(user: User): Tokens {
    const session: Session = {
      id: randomUUID(),
      userId: user.id,
      refreshToken: randomBytes(48).toString('base64url'),
      startedAt: seconds(),
      state: 'open',
    };
    this.#sessions.set(session.id, session);
    return { ...this.#issue(user, session), RefreshToken: session.refreshToken };
  }

  renew(refreshToken: string): Tokens {
    const session = this.#byRefreshToken(refreshToken);
    const user = session && this.directory.byId(session.userId);
    if (session?.state !== 'open' || !user) {
      throw new Refusal('NotAuthorizedException', 'Refresh Token has been revoked');
    }
    return this.#issue(user, session);
  }

  /** Signs one device out. Its tokens stay good for the other services until they run out. */
  signOut(refreshToken: string): void {
    const session = this.#byRefreshToken(refreshToken);
    if (session) session.state = 'signed-out';
  }

  signOutEverywhere(userId: string): void {
    for (const session of this.#of(userId)) session.state = 'signed-out';
  }

  /** Makes every service answer 401 to the tokens that a person holds now. */
  refuse(userId: string): void {
    for (const session of this.#of(userId)) session.state = 'refused';
  }

  /** The user behind a token that is genuine, meant for this app, and hasn't run out. */
  userOf(token: string, use?: TokenUse): User | undefined {
    const claims = readToken(token);
    if (claims?.iss !== ISSUER || (claims.aud ?? claims.client_id) !== CLIENT_ID) return undefined;
    if (use && claims.token_use !== use) return undefined;
    if (typeof claims.exp !== 'number' || claims.exp <= seconds()) return undefined;
    if (this.#sessions.get(textOf(claims, 'origin_jti'))?.state === 'refused') return undefined;
    return this.directory.byId(textOf(claims, 'sub'));
  }

  /** As the identity service itself checks access tokens: a sign-out ends them at once. */
  requireAccess(token: string): User {
    const user = this.userOf(token, 'access');
    if (!user) throw new Refusal('NotAuthorizedException', 'Invalid Access Token');
    const session = this.#sessions.get(textOf(readToken(token) ?? {}, 'origin_jti'));
    if (session?.state !== 'open') {
      throw new Refusal('NotAuthorizedException', 'Access Token has been revoked');
    }
    return user;
  }

  #issue(user: User, session: Session): Tokens {
    const now = seconds();
    const shared = {
      sub: user.id,
      iss: ISSUER,
      origin_jti: session.id,
      auth_time: session.startedAt,
      iat: now,
      exp: now + this.tokenSeconds,
      ...(user.groups.length > 0 && { 'cognito:groups': user.groups }),
    };
    return {
      AccessToken: signToken({
        ...shared,
        jti: randomUUID(),
        token_use: 'access',
        client_id: CLIENT_ID,
        scope: 'aws.cognito.signin.user.admin openid profile email',
        username: user.username,
      }),
      IdToken: signToken({
        ...attributesOf(user),
        ...shared,
        jti: randomUUID(),
        token_use: 'id',
        aud: CLIENT_ID,
        email_verified: user.emailVerified,
        'cognito:username': user.username,
        ...(user.identities.length > 0 && { identities: user.identities }),
        ...(user.velmorVersion
          ? { velmorVersion: user.velmorVersion }
          : { 'custom:internal': JSON.stringify({}) }),
      }),
      ExpiresIn: this.tokenSeconds,
      TokenType: 'Bearer',
    };
  }

  #byRefreshToken(refreshToken: string): Session | undefined {
    for (const session of this.#sessions.values()) {
      if (session.refreshToken === refreshToken) return session;
    }
    return undefined;
  }

  #of(userId: string): Session[] {
    return [...this.#sessions.values()].filter((session) => session.userId === userId);
  }
}

function seconds(): number {
  return Math.floor(Date.now() / 1000);
}
