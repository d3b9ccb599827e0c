import { randomInt } from 'node:crypto';
import type { User } from './people/user';

export type CodePurpose = 'sign-up' | 'password-reset' | 'step-up' | 'pexa-link';

export type CodeCheck = 'right' | 'wrong' | 'expired' | 'too-many-attempts';

interface SentCode {
  code: string;
  expiresAt: number;
  wrongAttempts: number;
}

const MINUTE = 60_000;
const VALID_FOR: Record<CodePurpose, number> = {
  'sign-up': 24 * 60 * MINUTE,
  'password-reset': 60 * MINUTE,
  'step-up': 10 * MINUTE,
  'pexa-link': 10 * MINUTE,
};
const MAX_WRONG_ATTEMPTS = 5;
const MAX_SENT = 10;
const MAX_SENT_WITHIN = 10 * MINUTE;

/** The six-digit codes that people get by e-mail. Only the newest for each purpose counts. */
export class Codes {
  #codes = new Map<string, SentCode>();
  #sentAt = new Map<string, number[]>();

  constructor(
    private readonly deliver: (email: string, purpose: CodePurpose, code: string) => void,
  ) {}

  reset(): void {
    this.#codes.clear();
    this.#sentAt.clear();
  }

  /** False when the user has asked too often. */
  send(purpose: CodePurpose, user: User): boolean {
    const key = `${purpose} ${user.id}`;
    const now = Date.now();
    const sentLately = (this.#sentAt.get(key) ?? []).filter((at) => at > now - MAX_SENT_WITHIN);
    if (sentLately.length >= MAX_SENT) return false;
    this.#sentAt.set(key, [...sentLately, now]);

    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.#codes.set(key, { code, expiresAt: now + VALID_FOR[purpose], wrongAttempts: 0 });
    this.deliver(user.email, purpose, code);
    return true;
  }

  /** Checks a typed code. It stays good until it is spent, so that a refused password can be mended. */
  check(purpose: CodePurpose, user: User, typed: string): CodeCheck {
    const key = `${purpose} ${user.id}`;
    const sent = this.#codes.get(key);
    if (!sent || sent.expiresAt <= Date.now()) return 'expired';
    if (sent.wrongAttempts >= MAX_WRONG_ATTEMPTS) return 'too-many-attempts';
    if (sent.code !== typed) {
      sent.wrongAttempts += 1;
      return 'wrong';
    }
    return 'right';
  }

  spend(purpose: CodePurpose, user: User): void {
    this.#codes.delete(`${purpose} ${user.id}`);
  }
}
