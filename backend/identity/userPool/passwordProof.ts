import { createHmac, hkdfSync, randomBytes } from 'node:crypto';
import { type Fields, textOf } from '../../core/fields';
import { GENERATOR, hash, PRIME, power, toBytes, toNumber } from '../arithmetic';
import { readPasswordHash } from '../people/passwords';
import type { User } from '../people/user';
import { POOL_NAME } from '../pool';
import { invalidParameter, wrongPassword } from '../refusal';

const MULTIPLIER = toNumber(hash(toBytes(PRIME), toBytes(GENERATOR)));

interface Proof {
  user: User;
  /** What only who knows the password can sign with. */
  key: Buffer;
}

/** The proofs that are waited for, by what they have to sign. */
const proofs = new Map<string, Proof>();

/** Begins a sign-in in which the password doesn't travel: the other side proves that it has it. */
export function askForProof(user: User, theirHalf: string): Fields {
  const password = readPasswordHash(user);
  if (!password) throw wrongPassword();
  const theirs = /^[\da-f]+$/i.test(theirHalf) ? BigInt(`0x${theirHalf}`) : 0n;
  if (theirs % PRIME === 0n) throw invalidParameter('SRP_A is invalid.');

  const secret = toNumber(randomBytes(32));
  const ours = (MULTIPLIER * password.verifier + power(GENERATOR, secret)) % PRIME;
  const mix = toNumber(hash(toBytes(theirs), toBytes(ours)));
  const shared = power(theirs * power(password.verifier, mix), secret);
  const key = hkdfSync('sha256', toBytes(shared), toBytes(mix), 'Caldera Derived Key', 16);

  const block = randomBytes(32).toString('base64');
  proofs.set(block, { user, key: Buffer.from(key) });
  return {
    ChallengeName: 'PASSWORD_VERIFIER',
    ChallengeParameters: {
      USERNAME: user.username,
      USER_ID_FOR_SRP: password.salt,
      SALT: password.salt,
      SRP_B: ours.toString(16),
      SECRET_BLOCK: block,
    },
  };
}

/** Whose password is proven. Each proof is good for one attempt. */
export function checkProof(responses: Fields): User {
  const block = textOf(responses, 'PASSWORD_CLAIM_SECRET_BLOCK');
  const proof = proofs.get(block);
  proofs.delete(block);
  if (!proof) throw wrongPassword();
  const signature = createHmac('sha256', proof.key)
    .update(POOL_NAME + textOf(responses, 'USERNAME'))
    .update(Buffer.from(block, 'base64'))
    .update(textOf(responses, 'TIMESTAMP'))
    .digest('base64');
  if (signature !== textOf(responses, 'PASSWORD_CLAIM_SIGNATURE')) throw wrongPassword();
  return proof.user;
}
