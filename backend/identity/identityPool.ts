import { randomBytes, randomUUID } from 'node:crypto';
import { type Fields, fieldsOf, textOf } from '../core/fields';
import type { Desk } from './desk';
import { IDENTITY_POOL_ID, identityIdOf, POOL_PROVIDER } from './pool';
import { Refusal } from './refusal';

const CREDENTIALS_VALID_FOR = 3600;

/** The access keys given out so far, with the time in seconds at which each runs out. */
const accessKeys = new Map<string, number>();

function seconds(): number {
  return Math.floor(Date.now() / 1000);
}

export function knowsAccessKey(accessKeyId: string): boolean {
  return (accessKeys.get(accessKeyId) ?? 0) > seconds();
}

/** The identity of whoever asks: a person's own, or nothing for a guest. */
function signedInIdentity(request: Fields, desk: Desk): string | undefined {
  const token = textOf(fieldsOf(request.Logins), POOL_PROVIDER);
  if (!token) return undefined;
  const user = desk.sessions.userOf(token, 'id');
  if (!user) throw new Refusal('NotAuthorizedException', 'Invalid login token.');
  return identityIdOf(user.id);
}

export function GetId(request: Fields, desk: Desk): Fields {
  if (textOf(request, 'IdentityPoolId') !== IDENTITY_POOL_ID) {
    throw new Refusal('ResourceNotFoundException', 'IdentityPool not found.');
  }
  return { IdentityId: signedInIdentity(request, desk) ?? identityIdOf(randomUUID()) };
}

/** Somebody who was a guest before signing in still names the guest's identity, and gets their own. */
export function GetCredentialsForIdentity(request: Fields, desk: Desk): Fields {
  const asked = textOf(request, 'IdentityId');
  const own = signedInIdentity(request, desk);
  const isOfAPerson = desk.directory.byId(asked.split(':')[1] ?? '') !== undefined;
  if (isOfAPerson && asked !== own) {
    throw new Refusal('NotAuthorizedException', 'Access to this identity is forbidden.');
  }
  const AccessKeyId = `ASIA${randomBytes(8).toString('hex').toUpperCase()}`;
  const Expiration = seconds() + CREDENTIALS_VALID_FOR;
  accessKeys.set(AccessKeyId, Expiration);
  return {
    IdentityId: own ?? asked,
    Credentials: {
      AccessKeyId,
      SecretKey: randomBytes(30).toString('base64'),
      SessionToken: randomBytes(48).toString('base64'),
      Expiration,
    },
  };
}
