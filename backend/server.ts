/*
 * Builds the whole auction house in one process and starts it from the command line when run
 * directly. Requests enter through one fastify server, whose routes work on the shared house and
 * hall; a timer and the house clock drive the hall, and rivals and the broker work beside it. The
 * parts refer to one another through callbacks, so the order in which they are created matters.
 * Closing the returned handle stops the timer, the rivals, the broker and the server.
 */
import { createServer } from 'node:net';
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import cors from '@fastify/cors';
import fastify from 'fastify';
import { accountService } from './account/service';
import { serveBidding } from './auctions/biddingRoutes';
import { serveCatalogue } from './auctions/catalogueRoutes';
import { AuctionHall } from './auctions/hall';
import { serveOwnLots } from './auctions/personalRoutes';
import { Rivals } from './auctions/rivals';
import { answerAppCheck } from './core/appCheck';
import { passSocketToApp, passToApp } from './core/appProxy';
import { openBroker } from './core/broker';
import { Clock } from './core/clock';
import { addControls, STARTING_FLAGS } from './core/controls';
import { corsRules } from './core/corsRules';
import { keepEvents } from './core/eventLog';
import { awaitMishaps } from './core/mishaps';
import { type HouseKeys, openHouse } from './core/openHouse';
import { serveOutsidePages } from './core/outsidePages';
import { people } from './core/people';
import { servePhonePage } from './core/phonePage';
import { serveApp } from './core/site';
import { serveDocuments } from './documents/service';
import { READY_MADE_PASSWORD } from './identity/people/readyMade';
import { identityService } from './identity/service';
import { servePictures } from './pictures/service';

export interface Settings {
  /** 0 takes any free one. */
  port: number;
  /** The address to listen on; this machine only if not given. */
  host?: string;
  /** Folder of the exported app. */
  appDir?: string;
  /** Address of the app's development server, in place of `appDir`. */
  appProxy?: string;
  /** Prints nothing. */
  quiet?: boolean;
  /** Whether rivals bid by themselves from the start. They do if not given. */
  rivals?: boolean;
}

/**
 * What a caller holds of a running house. It is handed out only once the server listens.
 */
export interface AuctionHouse {
  origin: string;
  close(): Promise<void>;
}

const TICK = 500;

/** Starts everything that the app talks to, on one port, with its data in memory. */
export async function startAuctionHouse(settings: Settings): Promise<AuctionHouse> {
  const {
    host = 'localhost',
    appDir,
    appProxy,
    quiet = false,
    rivals: hasRivals = true,
  } = settings;
  // 0 is falsy and leads to the search for a free port. The number is needed now because the hall
  // and the house take the origin when they are created.
  const port = settings.port || (await findFreePort(host));
  const origin = `http://localhost:${port}`;

  // Open connections are cut on closing, so an idle browser cannot hold it up. Bodies may have up
  // to 5,000,000 bytes.
  const http = fastify({ forceCloseConnections: true, bodyLimit: 5_000_000 });
  await http.register(cors, corsRules);
  http.addHook('onError', async (request, _reply, error) => {
    // An error without a status counts as 500. Those below 500 are answers to the client and are
    // not printed.
    if (!quiet && (error.statusCode ?? 500) >= 500) console.error(request.url, error);
  });
  const clock = new Clock();
  // The app sets its clock by this.
  http.addHook('onSend', async (_request, reply) => {
    reply.header('date', new Date(clock.now()).toUTCString());
  });
  // The callback reads `keys`, which is assigned further down. It must not be called before
  // `openHouse` has returned, as reading the constant earlier throws.
  const broker = await openBroker(
    clock,
    (key) => keys.house.identity?.knowsAccessKey(key) ?? false,
  );
  const hall = new AuctionHall({
    clock,
    origin,
    publish: broker.publish,
    // These two also wait for `keys`: the house needs the hall as its lots, and the hall needs the
    // house for sales and credit.
    announceSale: (sale) => keys.announceSale(sale),
    creditOf: (personId) => keys.house.creditOf(personId),
  });
  const keys: HouseKeys = openHouse({
    http,
    clock,
    origin,
    lots: hall,
    broker,
    quiet,
    // Read at call time, because `rivals` is created after the house.
    areOthersActive: () => rivals.isActive,
  });
  const { house } = keys;
  const rivals = new Rivals(hall, broker.topics);
  rivals.isActive = hasRivals;
  // A reset also restores the rivals' starting state, so a switch made through the controls does
  // not outlast it.
  house.onReset(() => {
    hall.reset();
    rivals.forget();
    rivals.isActive = hasRivals;
  });

  const mishaps = awaitMishaps(http);
  const events = keepEvents(http);
  // A copy, so that changes to this house's flags leave the starting set as it is for the next
  // house in the same process.
  const flags = new Map(STARTING_FLAGS);
  http.get('/flags', () => Object.fromEntries(flags));
  const check = answerAppCheck(http);
  // An id takes precedence over a slug when one string could be both.
  const findLot = (idOrName: string) => hall.byId(idOrName) ?? hall.bySlug(idOrName);
  addControls(http, {
    keys,
    broker,
    flags,
    events,
    mishaps,
    check,
    auctions: {
      rivalBids(name, maximum) {
        const lot = findLot(name);
        return lot && rivals.bid(lot, maximum);
      },
      // The answer says whether the lot was found: false means that nothing was ended.
      endLot(name) {
        const lot = findLot(name);
        if (lot) hall.end(lot);
        return lot !== undefined;
      },
      letRivalsBid(isActive) {
        rivals.isActive = isActive;
      },
    },
  });
  serveCatalogue(house, hall);
  serveBidding(house, hall);
  serveOwnLots(house, hall);
  servePictures(house);
  servePhonePage(http);
  serveOutsidePages(http);
  serveDocuments(http);
  await identityService(house);
  await accountService(house);

  // The development server wins when both are set; with neither, no app is served.
  if (appProxy) passToApp(http, appProxy);
  else if (appDir) await serveApp(http, appDir);

  // `/mqtt` and `/mqtt?x=1` go to the broker, `/mqttx` does not. A socket that nobody takes is
  // destroyed, or it would stay open without an answer.
  http.server.on('upgrade', (request, socket, head) => {
    if (/^\/mqtt\b/.test(request.url ?? '')) broker.accept(request, socket, head);
    else if (appProxy) passSocketToApp(request, socket, head, appProxy);
    else socket.destroy();
  });
  const timer = setInterval(() => hall.tick(), TICK);
  // When the clock is moved, the hall catches up at once instead of at the next tick, up to half a
  // second later.
  clock.onMoved(() => hall.tick());
  await http.listen({ port, host });

  return {
    origin,
    async close() {
      // The timer and the rivals stop first, so they start no new work while the broker and the
      // server close.
      clearInterval(timer);
      rivals.stop();
      await broker.close();
      await http.close();
    },
  };
}

/** Lots and messages name the house's own address, so it has to be known before it listens. */
function findFreePort(host: string): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer().on('error', reject);
    probe.listen(0, host, () => {
      // The address has to be read before closing. The promise resolves only in the close
      // callback, when the probe has let go of the port.
      const address = probe.address();
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : 0));
    });
  });
}

async function main(): Promise<void> {
  // An unset PORT means 4100, while PORT=0 takes a free one. Only the exact word `off` stops the
  // rivals, and a relative APP_DIR counts from the working directory.
  const { PORT, APP_DIR, APP_PROXY, RIVALS } = process.env;
  const house = await startAuctionHouse({
    port: Number(PORT ?? 4100),
    appDir: APP_DIR && resolve(APP_DIR),
    appProxy: APP_PROXY,
    rivals: RIVALS !== 'off',
  });
  // With the app in it, the house is visited at phone size.
  const address = APP_DIR || APP_PROXY ? `${house.origin}/phone` : house.origin;
  console.log(`The auction house is open at ${address}`);
  console.log(`Sign in as ${people.buyer.email} with the password ${READY_MADE_PASSWORD}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // The handler runs once, so a second signal of the same kind has its default effect and ends
    // the process even if closing hangs.
    process.once(signal, () => house.close().then(() => process.exit(0)));
  }
}

// True only when this module is the script that node was started with. Importing it, as a test may
// do, starts nothing.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  main().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
}
