import { randomBytes } from 'node:crypto';
import { GENERATOR, hash, power, toBytes, toNumber } from '../arithmetic';
import { POOL_NAME } from '../pool';
import { Refusal } from '../refusal';
import type { User } from './user';

const RULES: [RegExp, string][] = [
  [/^.{8,256}$/s, 'Password not long enough'],
  [/[A-Z]/, 'Password must have uppercase characters'],
  [/[a-z]/, 'Password must have lowercase characters'],
  [/[0-9]/, 'Password must have numeric characters'],
  [/[^A-Za-z0-9]/, 'Password must have symbol characters'],
];

/**
 * What a password, or a proof of it, is checked against. The identity library also mixes in an id
 * that the service names: here the salt once more, so that the ready-made people can share a hash.
 */
function derive(password: string, salt: string): bigint {
  const secret = hash(`${POOL_NAME}${salt}:${password}`);
  return power(GENERATOR, toNumber(hash(toBytes(BigInt(`0x${salt}`)), secret)));
}

export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${derive(password, salt).toString(16)}`;
}

function read(hashed: string): { salt: string; verifier: bigint } {
  const [salt = '', verifier] = hashed.split(':');
  return { salt, verifier: BigInt(`0x${verifier}`) };
}

/** Of the current password, if there is one. */
export function readPasswordHash(user: User): ReturnType<typeof read> | undefined {
  const [current] = user.passwords;
  return current === undefined ? undefined : read(current);
}

function matches(password: string, hashed: string): boolean {
  const { salt, verifier } = read(hashed);
  return derive(password, salt) === verifier;
}

export function hasPassword(user: User, password: string): boolean {
  const [current] = user.passwords;
  return current !== undefined && matches(password, current);
}

export function checkPasswordRules(password: string): void {
  const broken = RULES.find(([rule]) => !rule.test(password));
  if (broken) {
    throw new Refusal(
      'InvalidPasswordException',
      `Password did not conform with policy: ${broken[1]}`,
    );
  }
}

/** Sets a password that follows the rules and that the user has never had before. */
export function replacePassword(user: User, password: string): void {
  checkPasswordRules(password);
  for (const earlier of user.passwords) {
    if (matches(password, earlier)) {
      throw new Refusal(
        'PasswordHistoryPolicyViolationException',
        'Password has previously been used.',
      );
    }
  }
  user.passwords.unshift(hashPassword(password));
}
