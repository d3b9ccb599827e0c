/*
 * Checks that the environment takes its addresses from a local auction house when one is set, and
 * from the deployment's settings otherwise.
 */
import type { env as Env } from './env';

function loadEnv(auctionHouse?: string): typeof Env {
  if (auctionHouse) process.env.EXPO_PUBLIC_AUCTION_HOUSE = auctionHouse;
  let env: typeof Env | undefined;
  // The addresses are computed on import, so each load needs a fresh module registry, with the
  // variable set beforehand.
  jest.isolateModules(() => {
    env = require('./env').env;
  });
  if (!env) throw new Error('The environment did not load');
  return env;
}

function addressesOf(record: object): string[] {
  return Object.values(record).flatMap((value) => {
    if (typeof value === 'object') return addressesOf(value);
    return /^\w+:\/\//.test(value) ? [value] : [];
  });
}

afterEach(() => {
  // Assigning `undefined` would leave the text 'undefined' in its place.
  delete process.env.EXPO_PUBLIC_AUCTION_HOUSE;
});

test('with a local auction house every service has its address', () => {
  const env = loadEnv('http://10.0.2.2:4100');
  expect(env.api.savedSearchAPI).toBe('http://10.0.2.2:4100/prod/saved_search');
  expect(env.aws.pubsub_endpoint).toBe('ws://10.0.2.2:4100/mqtt');
  expect(env.cognito.OAUTH.domain).toBe('10.0.2.2:4100');

  const addresses = [...addressesOf(env.api), env.envURL, env.cloudFrontURL];
  // Keeps the next check from passing on an empty list.
  expect(addresses.length).toBeGreaterThan(50);
  expect(addresses.filter((address) => !address.startsWith('http://10.0.2.2:4100'))).toEqual([]);
});

test('without one the addresses come from the settings of the deployment', () => {
  const env = loadEnv();
  expect(env.aws.pubsub_endpoint).toMatch(/^wss:\/\/.+\/mqtt$/);
  expect(addressesOf(env).filter((address) => address.includes('undefined'))).toEqual([]);
  expect(new URL(env.api.lots.url).origin).not.toBe(new URL(env.api.bid.url).origin);
});
