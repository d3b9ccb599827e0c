import assert from 'node:assert/strict';
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, before } from 'node:test';
import { startAuctionHouse } from '../../backend/server';
import { Phone } from './Phone';

const scripts = join(__dirname, '../../dist/phone/_expo/static/js/android');

/** The app's code as a phone gets it, but as text. */
export function findBundle(): string {
  assert(existsSync(scripts), 'First run: node scripts/buildAndroid.mjs --readable');
  return join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '');
}

let house: Awaited<ReturnType<typeof startAuctionHouse>>;

before(async () => {
  house = await startAuctionHouse({ port: 0, quiet: true, rivals: false });
});

after(() => house.close());

/** Starts the app, by its icon or by a link. */
export function openPhone(launchUrl?: string): Phone {
  return new Phone(findBundle(), house.origin, launchUrl);
}

export function callHouse(path: string, options?: RequestInit): Promise<Response> {
  return fetch(house.origin + path, options);
}

/** Uses one of the house's controls; see backend/README.md. */
export async function control(name: string, body: object): Promise<void> {
  await callHouse(`/control/${name}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
}
