/*
 * Builds the `House` that the services share, and around it the keys for whoever opened it.
 * Services add themselves to the finished object: through `onSold` and `onReset` their listeners
 * land in two private lists, which `announceSale` and `reset` later walk in the order of
 * registration.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Broker } from './broker';
import type { Clock } from './clock';
import type { House, LotBook, Sale } from './house';

/** Something that the house told somebody: a code by e-mail, a notice on a console. */
export interface Told {
  at: string;
  what: string;
  details: Record<string, unknown>;
}

/** What only the start and the controls of the house may do with it. */
export interface HouseKeys {
  house: House;
  told: Told[];
  announceSale(sale: Sale): void;
  reset(): void;
}

interface HouseParts {
  http: FastifyInstance;
  clock: Clock;
  origin: string;
  lots: LotBook;
  broker: Broker;
  quiet: boolean;
  areOthersActive: () => boolean;
}

const DEFAULT_CREDIT_LIMIT = 25_000;
const MOST_KEPT = 1000;

class Unauthorized extends Error {
  /**
   * Fastify takes the status of its answer from this field of a thrown error.
   */
  statusCode = 401;
  constructor() {
    super('Unauthorized');
  }
}

export function openHouse(parts: HouseParts): HouseKeys {
  const { http, clock, origin, lots, broker, quiet, areOthersActive } = parts;
  const told: Told[] = [];
  const saleListeners: ((sale: Sale) => void)[] = [];
  const resetListeners: (() => void)[] = [];

  const house: House = {
    http,
    clock,
    origin,
    lots,
    areOthersActive,
    creditOf: () => ({ limit: DEFAULT_CREDIT_LIMIT }),
    onSold: (listener) => saleListeners.push(listener),
    publish: (topic, payload) => broker.publish(topic, payload),
    tell(what, details) {
      told.push({ at: new Date(clock.now()).toISOString(), what, details });
      if (told.length > MOST_KEPT) told.shift();
      if (!quiet) console.log(`✉ ${what}`, details);
    },
    personOf(request) {
      const token = tokenOf(request);
      if (!token) return undefined;
      // Read from `house` at each call, since the identity service sets it only after the house is
      // built. Until then a request with a token gets 401, while one without a token passes as a
      // guest.
      const person = house.identity?.personOfToken(token);
      if (!person) throw new Unauthorized();
      return person;
    },
    requirePerson(request) {
      const person = house.personOf(request);
      if (!person) throw new Unauthorized();
      return person;
    },
    onReset: (listener) => resetListeners.push(listener),
  };

  return {
    house,
    told,
    announceSale: (sale) => {
      // Listeners run one after the other, so one that throws keeps the later ones from hearing of
      // the sale.
      for (const listener of saleListeners) listener(sale);
    },
    reset() {
      // Emptied in place because the same array was handed out as `told`, and before the listeners
      // run, so that what they tell stays.
      told.length = 0;
      for (const listener of resetListeners) listener();
    },
  };
}

/** The app sends its token bare, others put "Bearer" before it. */
function tokenOf(request: FastifyRequest): string | undefined {
  // `Bearer abc` and `abc` both give `abc`; a blank header ends as undefined, like a missing one.
  return request.headers.authorization?.replace(/^Bearer\s+/i, '').trim() || undefined;
}
