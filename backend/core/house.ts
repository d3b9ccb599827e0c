import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Clock } from './clock';
import type { Lot } from './lot';

/** A signed-in person, as far as every service needs to know them. */
export interface Person {
  /** The subject id of the identity service. */
  id: string;
  email: string;
  /** First and last name. */
  name: string;
}

/** What the identity service answers for everybody else. It puts itself into `house.identity`. */
export interface Identity {
  /** The person behind an id or access token; nobody if it is forged, foreign or has run out. */
  personOfToken(token: string): Person | undefined;
  /** Whether the identity pool handed out this access key, as live connections are signed with. */
  knowsAccessKey(accessKeyId: string): boolean;
}

/** How far a person may go when bidding. */
export interface Credit {
  /** The most that all leading maximum bids may add up to, in dollars. */
  limit: number;
  /** A disabled account can't bid at all. */
  disabled?: boolean;
}

/** A lot that has just found its buyer. */
export interface Sale {
  lot: Lot;
  buyerId: string;
  /** The hammer price, or the price of the listing, without the buyer's premium. */
  price: number;
}

/** A person's maximum bid on a lot. */
export interface OwnBid {
  lot: Lot;
  maximum: number;
  winning: boolean;
}

/** The lots of all auctions and the listings of the marketplace. */
export interface LotBook {
  all(): readonly Lot[];
  byId(lotId: string): Lot | undefined;
  bySlug(slug: string): Lot | undefined;
  /** Changes fields of a lot; searches find it by the new ones from then on. */
  change(lotId: string, changes: Partial<Lot>): void;
  /** Sells a listing and tells `onSold`. False when it is not for sale (any more). */
  sellListing(lotId: string, buyerId: string, price: number): boolean;
  bidsOf(personId: string): OwnBid[];
  /** What the person's maximum bids add up to on the running lots that they lead. */
  committedBy(personId: string): number;
}

/** What the services of the auction house share. Each service adds its routes to `http`. */
export interface House {
  http: FastifyInstance;
  clock: Clock;
  /** The origin that the house answers on, without a slash at its end. */
  origin: string;
  /** There before any service starts, with all lots in it. */
  lots: LotBook;
  /** Set by the identity service. Until then nobody is known. */
  identity?: Identity;
  /** The account service puts its own function here; the default gives everybody the same. */
  creditOf: (personId: string) => Credit;
  /** Whether the people whom the house itself plays do things on their own. */
  areOthersActive: () => boolean;
  /** Called for each lot won and each listing sold while the house runs, not for seeded ones. */
  onSold(listener: (sale: Sale) => void): void;
  /** Sends a live message to everybody who listens to the topic. */
  publish(topic: string, payload: Record<string, unknown>): void;
  /** Keeps what people would receive by e-mail or see on a console, and prints it. */
  tell(what: string, details: Record<string, unknown>): void;
  /** Finds the person behind a request's token, or nobody for a guest. A bad token answers 401. */
  personOf(request: FastifyRequest): Person | undefined;
  /** As `personOf`, but a guest is answered 401 too. */
  requirePerson(request: FastifyRequest): Person;
  /**
   * Called by the controls of tests to bring everything back to its first state, in the order in
   * which the services registered; the lots are back before the first listener.
   */
  onReset(listener: () => void): void;
}

/** One service of the house: it is given the house once and registers its routes and timers. */
export type Service = (house: House) => void | Promise<void>;
