/*
 * Runs a house on a temporary app directory and checks over HTTP how it serves the app, passes
 * calls on, sets headers, stages mishaps and draws pictures. Most tests share that one house, so
 * what they change through /control stays for the tests after them. Those that move the clock, log
 * events or set flags therefore reset it, and later counts of events rely on this. The proxy test
 * opens a second house of its own.
 */
import assert from 'node:assert/strict';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { gzipSync } from 'node:zlib';
import { openForTests } from './openForTests';

/**
 * The name carries 32 hex digits, and the first test expects a script with such a name to be
 * cached as immutable.
 */
const SCRIPT = `entry-${'0123456789abcdef'.repeat(2)}.js`;

let appDir: string;
let house: Awaited<ReturnType<typeof openForTests>>;

before(async () => {
  appDir = await mkdtemp(join(tmpdir(), 'app-'));
  await writeFile(join(appDir, 'index.html'), '<title>the app</title>');
  await writeFile(join(appDir, SCRIPT), 'run()');
  await writeFile(join(appDir, `${SCRIPT}.gz`), gzipSync('run()'));
  house = await openForTests({ appDir });
});
after(async () => {
  // The house closes before the directory it serves from is removed.
  await house.close();
  await rm(appDir, { recursive: true });
});

test('every address that is no file and no service is a screen of the app', async () => {
  for (const path of ['/', '/buy/c/Comics?page=2', '/item/nobody-has-bid/', '/sign-in']) {
    const reply = await house.call('GET', path);
    assert.match(reply.body, /the app/, path);
    // The app's page keeps its address when its content changes, so browsers must ask again before
    // they reuse it.
    assert.equal(reply.headers.get('cache-control'), 'no-cache', path);
  }
  // An unknown API path or script must give 404, not the app's page, or a caller would get HTML
  // where it expects JSON or code.
  for (const path of ['/api/unknown', '/old-0123456789abcdef01234567.js']) {
    assert.equal((await house.call('GET', path)).status, 404, path);
  }
  // fetch asks for compressed replies and unpacks them by itself, so the header says gzip while
  // the text reads as plain run().
  const script = await fetch(`${house.origin}/${SCRIPT}`);
  assert.equal(script.headers.get('content-encoding'), 'gzip');
  assert.match(script.headers.get('cache-control') ?? '', /immutable/);
  assert.equal(await script.text(), 'run()');
});

test('what no service answers goes to the development server as it came', async () => {
  const seen: string[] = [];
  const metro = createServer((request, reply) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk) => chunks.push(chunk));
    request.on('end', () => {
      // Each call is noted as method, address and body. A GET has no body, so its entry ends with
      // the space.
      seen.push(`${request.method} ${request.url} ${Buffer.concat(chunks)}`);
      reply.end('from metro');
    });
  });
  await new Promise<void>((resolve) => metro.listen(0, 'localhost', resolve));
  const address = metro.address();
  // Port 0 lets the system pick a free port. address() can also be a string or null by its type,
  // hence the check before the port is read.
  const port = typeof address === 'object' ? address?.port : 0;
  const other = await openForTests({ appProxy: `http://localhost:${port}` });
  try {
    assert.equal((await other.call('GET', '/index.bundle?platform=web')).body, 'from metro');
    assert.equal((await other.call('POST', '/symbolicate', { stack: [] })).body, 'from metro');
    assert.equal((await other.call('GET', '/flags')).status, 200);
    // /flags is missing from the list because the house answered it itself. The query and the JSON
    // body arrive unchanged.
    assert.deepEqual(seen, ['GET /index.bundle?platform=web ', 'POST /symbolicate {"stack":[]}']);
  } finally {
    await other.close();
    metro.close();
  }
});

test('browsers may send the headers of the app and read the page counts', async () => {
  // A browser sends this request ahead of a DELETE or of unusual headers from another origin, and
  // goes on only if the reply allows both.
  const preflight = await fetch(`${house.origin}/api/watchlist`, {
    method: 'OPTIONS',
    headers: {
      origin: 'http://localhost:8081',
      'access-control-request-method': 'DELETE',
      'access-control-request-headers': 'authorization,company_id',
    },
  });
  assert.match(preflight.headers.get('access-control-allow-headers') ?? '', /company_id/);
  assert.match(preflight.headers.get('access-control-allow-methods') ?? '', /DELETE/);
  const reply = await fetch(`${house.origin}/flags`, { headers: { origin: 'http://localhost:1' } });
  const readable = reply.headers.get('access-control-expose-headers') ?? '';
  // Scripts of another origin can't read these headers unless they are listed here. The pattern
  // also fixes their order.
  assert.match(readable, /date.*x-pager-total-items/);
});

test('each reply tells the time of the house', async () => {
  await house.call('POST', '/control/clock', { seconds: 3600 });
  // A service, an unknown path and a screen of the app stand for three ways to reply. With the
  // clock 3600 seconds ahead, each date must lie 3,600,000 ms ahead of now, give or take a minute.
  for (const path of ['/flags', '/api/unknown', '/buy']) {
    const { headers } = await house.call('GET', path);
    const ahead = Date.parse(headers.get('date') ?? '') - Date.now();
    assert.ok(Math.abs(ahead - 3_600_000) < 60_000, path);
  }
  await house.call('POST', '/control/reset');
});

test('mishaps happen to the next call of their path only', async () => {
  // Each seen makes one call and gives false when the mishap shows: text that isn't JSON, a status
  // other than 200, a failed fetch, or a reply that isn't ok.
  const mishaps = [
    { kind: 'malformed', seen: async () => (await ask()).text().then(isJson) },
    { kind: 'html', seen: async () => (await ask()).status === 200 },
    {
      kind: 'dropped',
      seen: () =>
        ask().then(
          () => true,
          () => false,
        ),
    },
    {
      kind: 'answer-lost',
      seen: () =>
        ask().then(
          () => true,
          () => false,
        ),
    },
    { status: 500, seen: async () => (await ask()).ok },
  ];
  // The functions above name ask before it is set. That works because they first run in the loop
  // below.
  const ask = () => fetch(`${house.origin}/api/home/banners`);
  for (const { seen, ...mishap } of mishaps) {
    await house.call('POST', '/control/next', { path: '/api/home/banners', ...mishap });
    // A call to another path comes between, to show that it neither suffers the mishap nor uses it
    // up. The second ask after it must succeed again.
    assert.equal((await house.call('GET', '/flags')).status, 200);
    assert.equal(await seen(), false, JSON.stringify(mishap));
    assert.equal((await ask()).status, 200);
  }
});

test('a call whose answer is lost is carried out once', async () => {
  await house.call('POST', '/control/next', { path: '/events', kind: 'answer-lost' });
  const send = () => house.call('POST', '/events', { sink: 'product', name: 'lost' });
  await assert.rejects(send);
  await send();
  const events: { name: string }[] = (await house.call('GET', '/control/events')).body;
  // Two sends make two events: the first was logged although its caller saw a failure. One event
  // would mean that it was lost, three that one was logged twice.
  assert.equal(events.filter(({ name }) => name === 'lost').length, 2);
  await house.call('POST', '/control/reset');
});

test('what is carried out late is answered at once as timed out', { timeout: 10_000 }, async () => {
  const mishap = { path: '/events', kind: 'carried-out-late', delay: 100, times: 2 };
  await house.call('POST', '/control/next', mishap);
  const countEvents = async () => (await house.call('GET', '/control/events')).body.length;
  const { status } = await house.call('POST', '/events', { sink: 'product', name: 'late' });
  assert.equal(status, 504);
  // The log must still be empty right after the 504, so the delay of 100 ms has to outlast this
  // call.
  assert.equal(await countEvents(), 0);
  // Looks again every 20 ms until the event arrives. If it never does, the test's limit of 10
  // seconds makes it fail.
  while ((await countEvents()) === 0) await new Promise((resolve) => setTimeout(resolve, 20));
  assert.equal(await countEvents(), 1);
  await house.call('POST', '/control/reset');
});

test('pages of other companies show what they were asked for', async () => {
  const page = async (path: string) => (await house.call('GET', `/outside/${path}`)).body;
  // %26 is an ampersand in the value, so 1%262 is read as 1&2 and must appear escaped as 1&amp;2.
  assert.match(await page('ups/WebTracking/track?trackNums=1%262'), /trackNums<.*>1&amp;2</);
  const form = await page('forms/123456789012345?name[first]=%3Cb%3E&phone=%2B1%20555');
  assert.match(form, /name\[first\]<.*>&lt;b&gt;<.*>\+1 555</);
  assert.match(form, /setHeight:900:123456789012345/);
  // An id with a quote and code in it must not reach the script that reports the height, so that
  // message is left out altogether.
  assert.doesNotMatch(await page("forms/1'+alert()"), /setHeight/);
});

test('flags, the app check and the event log are steered, but not by other sites', async () => {
  const flags = async () => (await house.call('GET', '/flags')).body;
  const atStart = await flags();
  assert.deepEqual(atStart, { 'buy-it-now-on': 'on', 'legacy-marketplace': 'on' });
  // The change is merged into the flags: null removes one, a new name is added, and buy-it-now-on
  // stays as it was.
  await house.call('POST', '/control/flags', { 'legacy-marketplace': null, other: 'on' });
  assert.deepEqual(await flags(), { 'buy-it-now-on': 'on', other: 'on' });
  await house.call('POST', '/control/app-check', { forceUpdate: true });
  assert.equal((await house.call('POST', '/api/app/check', {})).body.forceUpdate, true);
  await house.call('POST', '/events', { sink: 'product', name: 'screen-view' });
  const events = (await house.call('GET', '/control/events')).body;
  // Exactly one event is expected, which holds only if the earlier tests emptied the log.
  assert.deepEqual([events.length, events[0].name], [1, 'screen-view']);

  const stranger = { method: 'POST', headers: { origin: 'https://elsewhere.example' } };
  assert.equal((await fetch(`${house.origin}/control/reset`, stranger)).status, 403);
  // As the tools of a command line send it, without a word about what it is.
  const byHand = { method: 'POST', body: '{"other":"off"}' };
  assert.equal((await (await fetch(`${house.origin}/control/flags`, byHand)).json()).other, 'off');
  // Fastify's own JSON parser refuses an empty body of this type, so the controls have to accept
  // it specially.
  const empty = { method: 'POST', headers: { 'content-type': 'application/json' } };
  assert.equal((await fetch(`${house.origin}/control/reset`, empty)).status, 200);
  // Shows that the reset brings back the removed flag and drops the added one.
  assert.deepEqual(await flags(), atStart);
});

test('pictures are drawn in four sizes for lots that have them', async () => {
  const lot = await house.lotBySlug('nobody-has-bid');
  const address = `/public/Lots/${lot.lot_id}/${lot.primary_image_name}`;
  assert.match((await house.call('GET', `${address}@1x`)).body, /^<svg [^>]*width="400"/);
  assert.match((await house.call('GET', `${address}@3x`)).body, /^<svg [^>]*width="1200"/);
  const bare = await house.lotBySlug('without-pictures');
  // Three reasons for a 404: a lot without pictures, a size beyond the four, and a name that
  // differs from the lot's picture by one letter.
  for (const path of [`/public/Lots/${bare.lot_id}/front@1x`, `${address}@5x`, `${address}s@1x`]) {
    assert.equal((await house.call('GET', path)).status, 404, path);
  }
});

test('the picture of sample lots shows several without mixing up their parts', async () => {
  const path = '/assets/images/onboarding/sample-lots-black-background.jpg';
  const picture: string = (await house.call('GET', path)).body;
  // Ids must be unique within one SVG, or a url(#…) of one drawing would pick up a part of
  // another.
  const ids = [...picture.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id);
  const used = new Set([...picture.matchAll(/url\(#([^)]+)\)/g)].map(([, id]) => id));
  // Without this check a picture with no ids at all would pass the two comparisons below.
  assert.ok(ids.length > 5);
  // Works in both directions: each id is used somewhere, and each reference has its part.
  assert.deepEqual(new Set(ids), used);
  assert.equal(new Set(ids).size, ids.length);
});

function isJson(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}
