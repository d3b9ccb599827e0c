/*
 * Takes in events posted to `/events` and keeps the newest in memory. The caller gets the very
 * array that the route fills, so events that arrive later show up in it too.
 */
import type { FastifyInstance } from 'fastify';

/** What the browser build posts in place of sending it to an analytics service. */
export interface LoggedEvent {
  at: string;
  sink: string;
  name: string;
  properties?: unknown;
  userId?: string;
  [further: string]: unknown;
}

const MOST_KEPT = 5000;

export function keepEvents(http: FastifyInstance): LoggedEvent[] {
  const events: LoggedEvent[] = [];
  http.post<{ Body: { sink?: string; name?: string } | undefined }>('/events', (request, reply) => {
    const { sink, name, ...further } = request.body ?? {};
    if (!sink || !name) return reply.code(400).send({ message: 'An event has a sink and a name' });
    // `at` is set after the spread, so a posted `at` can't replace the server's time.
    events.push({ ...further, sink, name, at: new Date().toISOString() });
    if (events.length > MOST_KEPT) events.shift();
    return reply.code(204).send();
  });
  return events;
}
