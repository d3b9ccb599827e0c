/*
 * Gives tests and people a handle on the running house under `/control/`. The routes keep no state
 * of their own: they change the very objects that the rest of the house was given, such as the
 * flags, the events and the waiting mishaps, or call the clock, the broker and the auctions. A
 * change therefore holds from the next request on, until `/reset` puts the starting state back.
 */
import type { FastifyInstance } from 'fastify';
import type { AppCheck } from './appCheck';
import type { Broker } from './broker';
import type { LoggedEvent } from './eventLog';
import { openControls } from './localOnly';
import type { Mishap } from './mishaps';
import type { HouseKeys } from './openHouse';

/** What the controls do with the auctions. Lots go by their id or their name. */
export interface AuctionControls {
  /** A rival outbids whoever leads, or places the given maximum. Nothing if there is no such lot. */
  rivalBids(lot: string, maximum?: number): string | undefined;
  /** Ends the time of a lot. False if there is no such lot. */
  endLot(lot: string): boolean;
  letRivalsBid(isActive: boolean): void;
}

/**
 * Shared by reference. Maps and lists have to be changed in place, and the app check through
 * `current`; a new object put here would go unnoticed by the other holders.
 */
interface Parts {
  keys: HouseKeys;
  broker: Broker;
  flags: Map<string, string>;
  events: LoggedEvent[];
  mishaps: Mishap[];
  check: { current: AppCheck };
  auctions: AuctionControls;
}

/** Flags that are off in the app by default, but whose screens visitors of the house shall see. */
export const STARTING_FLAGS: readonly [string, string][] = [
  ['buy-it-now-on', 'on'],
  ['legacy-marketplace', 'on'],
];

const lotBody = {
  type: 'object',
  required: ['lotId'],
  properties: { lotId: { type: 'string' }, maximum: { type: 'number' } },
} as const;
/**
 * Time only moves forwards by this route. The way back is `/reset`, which drops the whole offset.
 */
const clockBody = {
  type: 'object',
  required: ['seconds'],
  properties: { seconds: { type: 'number', minimum: 0 } },
} as const;
/**
 * Only the path is required. The rest narrows down which request is meant or says what goes wrong
 * with it.
 */
const mishapBody = {
  type: 'object',
  required: ['path'],
  properties: {
    path: { type: 'string' },
    method: { type: 'string' },
    times: { type: 'integer', minimum: 1 },
    delay: { type: 'number', minimum: 0 },
    status: { type: 'integer', minimum: 200, maximum: 599 },
    kind: {
      enum: ['malformed', 'html', 'empty', 'dropped', 'answer-lost', 'carried-out-late'],
    },
  },
} as const;
const switchBody = {
  type: 'object',
  required: ['active'],
  properties: { active: { type: 'boolean' } },
} as const;

/** Everything under /control/: for tests, and to try things out by hand (see README). */
export function addControls(http: FastifyInstance, parts: Parts): void {
  const { keys, broker, flags, events, mishaps, check, auctions } = parts;
  const { clock } = keys.house;

  openControls(http, (controls) => {
    // Emptied in place, because others hold the same map and lists. The clock calls its listeners
    // as soon as it is set back, so they run before the keys are reset.
    controls.post('/reset', () => {
      flags.clear();
      for (const [key, value] of STARTING_FLAGS) flags.set(key, value);
      events.length = 0;
      mishaps.length = 0;
      check.current = { forceUpdate: false };
      clock.reset();
      keys.reset();
      return { done: true };
    });

    controls.get('/events', () => events);
    controls.get('/told', () => keys.told);

    controls.post<{ Body: Record<string, string | null> }>('/flags', ({ body }) => {
      // Flags that aren't named keep their value. Null removes a flag, and anything else is stored
      // as text: `{"a": null, "b": true}` deletes `a` and sets `b` to `'true'`.
      for (const [key, value] of Object.entries(body ?? {})) {
        if (value === null) flags.delete(key);
        else flags.set(key, String(value));
      }
      return Object.fromEntries(flags);
    });

    controls.post<{ Body: AppCheck }>('/app-check', ({ body }) => {
      // Only a real `true` forces an update; the text `'true'` or a missing body gives false. The
      // answer is replaced as a whole, so a title from an earlier call doesn't linger.
      check.current = { ...body, forceUpdate: body?.forceUpdate === true };
      return check.current;
    });

    controls.post<{ Body: { seconds: number } }>(
      '/clock',
      { schema: { body: clockBody } },
      ({ body }) => {
        // The clock counts milliseconds, so 121 seconds become 121,000. Its listeners have run by
        // the time `now` is read.
        clock.advance(body.seconds * 1000);
        return { now: new Date(clock.now()).toISOString() };
      },
    );

    controls.post<{ Body: Mishap }>('/next', { schema: { body: mishapBody } }, ({ body }) => {
      // Joins the end of the queue, and the answer tells how many are waiting, this one included.
      mishaps.push({ ...body });
      return { waiting: mishaps.length };
    });

    controls.post<{ Body: { lotId: string; maximum?: number } }>(
      '/bid',
      { schema: { body: lotBody } },
      ({ body }, reply) => {
        // Only an unknown lot gives 404. A rival's bid that doesn't succeed is still answered with
        // 200 and the outcome in `answer`.
        const answer = auctions.rivalBids(body.lotId, body.maximum);
        return answer ? { answer } : reply.code(404).send({ message: 'No such lot' });
      },
    );

    // Shares its schema with `/bid`, so a `maximum` is accepted here too, but it has no effect.
    controls.post<{ Body: { lotId: string } }>(
      '/end',
      { schema: { body: lotBody } },
      ({ body }, reply) =>
        auctions.endLot(body.lotId)
          ? { done: true }
          : reply.code(404).send({ message: 'No such lot' }),
    );

    controls.post<{ Body: { active: boolean } }>(
      '/rivals',
      { schema: { body: switchBody } },
      ({ body }) => {
        auctions.letRivalsBid(body.active);
        return body;
      },
    );

    controls.get('/topics', () => broker.topics());

    controls.post('/drop-connections', () => {
      broker.dropConnections();
      return { done: true };
    });
  });
}
