import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

/** What shall happen to the next calls of a path in place of, or before, their usual answer. */
export interface Mishap {
  /** The path without its query; one that ends in "*" stands for all that begin so. */
  path: string;
  method?: string;
  /** How many calls it happens to; one if not given. */
  times?: number;
  /** Milliseconds to wait first. Without another field the usual answer follows. */
  delay?: number;
  /** Answers this status, with `body`. */
  status?: number;
  body?: unknown;
  /**
   * With `answer-lost` the call is carried out, and only its answer doesn't arrive. With
   * `carried-out-late` it is answered at once with the status 504, and carried out after `delay`.
   */
  kind?: keyof typeof broken | 'dropped' | 'answer-lost' | 'carried-out-late';
}

/** Answers that nobody can read. */
const broken = {
  malformed: (reply) => reply.type('application/json').send('{"statusCode":200,"body":{"lots":['),
  html: (reply) =>
    reply.code(502).type('text/html').send('<html><body><h1>502 Bad Gateway</h1></body></html>'),
  empty: (reply) => reply.code(200).send(''),
} satisfies Record<string, (reply: FastifyReply) => FastifyReply>;

/**
 * Ends the connection of a call. The broken answer before it keeps browsers from sending the call
 * again by themselves, which they do on a connection that closes without a word.
 */
function breakOff(request: FastifyRequest, reply: FastifyReply): void {
  reply.hijack();
  request.raw.socket.end('HTTP/1.1 200 OK\r\ncontent-length: 1\r\ncontent-length: 2\r\n\r\n');
}

/** Marks a call that the house makes itself, for somebody who has long been told of a time-out. */
const LATE = 'x-carried-out-late';

async function carryOut(http: FastifyInstance, request: FastifyRequest, delay: number) {
  const { method, url, body } = request;
  const { 'content-length': _length, ...headers } = request.headers;
  await wait(delay, undefined, { ref: false });
  await http.inject({
    method: method as 'POST',
    url,
    headers: { ...headers, [LATE]: 'yes' },
    payload: body as object | undefined,
  });
}

/** Watches all calls for the mishaps in the list that it returns. */
export function awaitMishaps(http: FastifyInstance): Mishap[] {
  const mishaps: Mishap[] = [];
  const unanswered = new WeakSet<FastifyRequest>();
  const postponed = new WeakMap<FastifyRequest, number>();
  http.addHook('onSend', async (request, reply) => {
    if (unanswered.has(request)) breakOff(request, reply);
  });
  // Only by then the call's body has been read.
  http.addHook('preHandler', async (request, reply) => {
    const delay = postponed.get(request);
    if (delay === undefined) return;
    carryOut(http, request, delay);
    return reply.code(504).send({ message: 'Endpoint request timed out' });
  });
  http.addHook('onRequest', async (request, reply) => {
    if (mishaps.length === 0 || request.method === 'OPTIONS' || request.headers[LATE]) return;
    const path = request.url.split('?')[0] ?? '';
    if (path.startsWith('/control/')) return;
    const mishap = mishaps.find((one) => matches(one, path, request.method));
    if (!mishap) return;

    mishap.times = (mishap.times ?? 1) - 1;
    if (mishap.times <= 0) mishaps.splice(mishaps.indexOf(mishap), 1);
    if (mishap.kind === 'carried-out-late') {
      postponed.set(request, mishap.delay ?? 0);
      return;
    }
    if (mishap.delay) await wait(mishap.delay);
    if (mishap.kind === 'dropped') {
      breakOff(request, reply);
    } else if (mishap.kind === 'answer-lost') {
      unanswered.add(request);
    } else if (mishap.kind) {
      return broken[mishap.kind](reply);
    } else if (mishap.status) {
      return reply.code(mishap.status).send(mishap.body ?? { message: 'As asked for' });
    }
  });
  return mishaps;
}

function matches(mishap: Mishap, path: string, method: string): boolean {
  if (mishap.method && mishap.method.toUpperCase() !== method) return false;
  return mishap.path.endsWith('*')
    ? path.startsWith(mishap.path.slice(0, -1))
    : path === mishap.path;
}
