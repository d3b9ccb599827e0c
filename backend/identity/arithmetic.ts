import { createHash, getDiffieHellman } from 'node:crypto';

/** Passwords are proven by powers of 2, divided by this prime. */
export const PRIME = BigInt(`0x${getDiffieHellman('modp15').getPrime('hex')}`);
export const GENERATOR = 2n;

/** What is left of a power when it is divided. */
export function power(base: bigint, exponent: bigint, divisor = PRIME): bigint {
  let result = 1n;
  let square = ((base % divisor) + divisor) % divisor;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % divisor;
    square = (square * square) % divisor;
  }
  return result;
}

export function toNumber(bytes: Buffer): bigint {
  return BigInt(`0x${bytes.toString('hex')}`);
}

/** As the identity library writes numbers before it hashes them: the first byte is below 128. */
export function toBytes(number: bigint): Buffer {
  const digits = number.toString(16);
  const whole = digits.length % 2 ? `0${digits}` : digits;
  return Buffer.from(/^[89a-f]/.test(whole) ? `00${whole}` : whole, 'hex');
}

export function hash(...parts: (Buffer | string)[]): Buffer {
  const sum = createHash('sha256');
  for (const part of parts) sum.update(part);
  return sum.digest();
}
