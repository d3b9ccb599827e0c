/*
 * Checks reading tokens, encoding digests and the form of nonces.
 */
import { base64URLEncode, generateNonce, parseJwt, sha256 } from './browserCrypto';

test('tokens are read whatever letters they hold', () => {
  // The text encodes to pieces such as `Wm_D` and `uD8-`, so both replaced characters occur, and
  // its 20 bytes lose one padding sign.
  const payload = base64URLEncode(new TextEncoder().encode('{"name":"Zoë Ÿ?>"}'));
  expect(parseJwt(`head.${payload}.signature`)).toEqual({ name: 'Zoë Ÿ?>' });
  expect(parseJwt('no token')).toEqual({});
});

test('digests and nonces', async () => {
  const digest = base64URLEncode(await sha256('abc'));
  expect(digest).toBe('ungWv48Bz-pBQUDeXa4iI7ADYaOWF3qctBD_YfIAFa0');
  const nonces = new Set(Array.from({ length: 50 }, generateNonce));
  expect(nonces.size).toBe(50);
  for (const nonce of nonces) expect(nonce).toMatch(/^[0-9a-f]{64}$/);
});
