/*
 * Signs claims as RS256 tokens and reads them back. The key pair is made when the module loads and
 * is kept only in memory, so tokens from an earlier run no longer verify.
 */
import { generateKeyPairSync, sign, verify } from 'node:crypto';
import { type Fields, fieldsOf } from '../core/fields';

const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const HEADER = encode({ alg: 'RS256', typ: 'JWT' });

function encode(value: unknown): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}

export function signToken(claims: Fields): string {
  const content = `${HEADER}.${encode(claims)}`;
  return `${content}.${sign('RSA-SHA256', Buffer.from(content), privateKey).toString('base64url')}`;
}

/** The claims of a token that this house signed, whatever its own header says about how. */
export function readToken(token: string): Fields | undefined {
  const [header, payload, signature, ...rest] = token.split('.');
  // Exactly three parts, none of them empty: "a.b" and "a.b.c.d" both give undefined.
  if (!header || !payload || !signature || rest.length > 0) return undefined;
  const content = Buffer.from(`${header}.${payload}`);
  if (!verify('RSA-SHA256', content, publicKey, Buffer.from(signature, 'base64url'))) {
    return undefined;
  }
  // Parsed only once the signature holds, so the payload is JSON that signToken wrote.
  return fieldsOf(JSON.parse(Buffer.from(payload, 'base64url').toString()));
}
