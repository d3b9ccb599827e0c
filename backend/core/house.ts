import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Clock } from './clock';

/** A signed-in person, as far as every service needs to know them. */
export interface Person {
  /** The subject id of the identity service. */
  id: string;
  email: string;
}

/** What the services of the auction house share. Each service adds its routes to `http`. */
export interface House {
  http: FastifyInstance;
  clock: Clock;
  /** The origin that the house answers on, without a slash at its end. */
  origin: string;
  /** Sends a live message to everybody who listens to the topic. */
  publish(topic: string, payload: Record<string, unknown>): void;
  /** Keeps what people would receive by e-mail or see on a console, and prints it. */
  tell(what: string, details: Record<string, unknown>): void;
  /** Finds the person behind a request's token, or nobody for a guest. A bad token answers 401. */
  personOf(request: FastifyRequest): Person | undefined;
  /** As `personOf`, but a guest is answered 401 too. */
  requirePerson(request: FastifyRequest): Person;
  /** Called by the controls of tests to bring everything back to its first state. */
  onReset(listener: () => void): void;
}

/** One service of the house: it is given the house once and registers its routes and timers. */
export type Service = (house: House) => void | Promise<void>;
