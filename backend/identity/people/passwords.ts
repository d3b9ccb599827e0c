import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { Refusal } from '../refusal';
import type { User } from './user';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const KEY_LENGTH = 32;

const RULES: [RegExp, string][] = [
  [/^.{8,256}$/s, 'Password not long enough'],
  [/[A-Z]/, 'Password must have uppercase characters'],
  [/[a-z]/, 'Password must have lowercase characters'],
  [/[0-9]/, 'Password must have numeric characters'],
  [/[^A-Za-z0-9]/, 'Password must have symbol characters'],
];

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const key = await derive(password, salt, KEY_LENGTH);
  return `${salt.toString('hex')}:${key.toString('hex')}`;
}

async function matches(password: string, hash: string): Promise<boolean> {
  const [salt = '', key = ''] = hash.split(':');
  const given = await derive(password, Buffer.from(salt, 'hex'), KEY_LENGTH);
  return timingSafeEqual(given, Buffer.from(key, 'hex'));
}

export async function hasPassword(user: User, password: string): Promise<boolean> {
  const [current] = user.passwords;
  return current !== undefined && (await matches(password, current));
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
export async function replacePassword(user: User, password: string): Promise<void> {
  checkPasswordRules(password);
  for (const earlier of user.passwords) {
    if (await matches(password, earlier)) {
      throw new Refusal(
        'PasswordHistoryPolicyViolationException',
        'Password has previously been used.',
      );
    }
  }
  user.passwords.unshift(await hashPassword(password));
}
