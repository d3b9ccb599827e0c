import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Aedes, type Client } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';
import type { Clock } from './clock';

export interface Broker {
  publish(topic: string, payload: Record<string, unknown>): void;
  /** Takes over a request for a WebSocket on the broker's path. */
  accept(request: IncomingMessage, socket: Duplex, head: Buffer): void;
  /** Ends all connections; clients are free to come back. */
  dropConnections(): void;
  /** Topics that somebody listens to right now. */
  topics(): string[];
  close(): Promise<void>;
}

/** Like the real one, the broker closes a connection that asks for more. */
const MOST_TOPICS = 50;
const SIGNATURE_TOLERANCE = 5 * 60 * 1000;

/** The identity pool's client names itself with a UUID, longer than old brokers would take. */
const LONGEST_CLIENT_ID = 100;

export async function openBroker(
  clock: Clock,
  isKnown: (accessKeyId: string) => boolean,
): Promise<Broker> {
  const broker = await Aedes.createBroker({ maxClientsIdLength: LONGEST_CLIENT_ID });
  const sockets = new WebSocketServer({ noServer: true, handleProtocols: chooseProtocol });
  const listeners = new Map<Client, Set<string>>();

  // The app only listens. What the house publishes itself doesn't pass here.
  broker.authorizePublish = (_client, _packet, done) => done(new Error('Clients only listen'));
  broker.on('subscribe', (subscriptions, client) => {
    const topics = listeners.get(client) ?? new Set();
    listeners.set(client, topics);
    for (const { topic } of subscriptions) topics.add(topic);
    if (topics.size > MOST_TOPICS) client.close();
  });
  broker.on('unsubscribe', (unsubscriptions, client) => {
    for (const topic of unsubscriptions) listeners.get(client)?.delete(topic);
  });
  broker.on('clientDisconnect', (client) => listeners.delete(client));

  return {
    publish(topic, payload) {
      broker.publish(
        {
          cmd: 'publish',
          topic,
          payload: Buffer.from(JSON.stringify(payload)),
          qos: 0,
          retain: false,
          dup: false,
        },
        () => undefined,
      );
    },
    accept(request, socket, head) {
      const address = new URL(request.url ?? '', 'ws://house').searchParams;
      const accessKeyId = accessKeyOf(address);
      if (accessKeyId !== undefined && !(isKnown(accessKeyId) && isSignedNow(address, clock))) {
        socket.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n');
        return;
      }
      sockets.handleUpgrade(request, socket, head, (webSocket) => {
        const stream = createWebSocketStream(webSocket);
        // A client that goes away in the middle of a message is nothing to report.
        stream.on('error', () => undefined);
        broker.handle(stream, request);
      });
    },
    dropConnections() {
      for (const webSocket of sockets.clients) webSocket.terminate();
    },
    topics: () => [...new Set([...listeners.values()].flatMap((topics) => [...topics]))],
    async close() {
      for (const webSocket of sockets.clients) webSocket.terminate();
      await new Promise<void>((resolve) => broker.close(resolve));
      sockets.close();
    },
  };
}

function chooseProtocol(offered: Set<string>): string | false {
  return offered.has('mqtt') ? 'mqtt' : ([...offered][0] ?? false);
}

/** A signed address names its key as `<access key>/<date>/<region>/<service>/aws4_request`. */
function accessKeyOf(address: URLSearchParams): string | undefined {
  return address.get('X-Amz-Credential')?.split('/')[0];
}

/**
 * Its time reads `20270101T120000Z`. One that is minutes off is refused, as by the real broker. The
 * app goes by the real time until it has followed the house's clock.
 */
function isSignedNow(address: URLSearchParams, clock: Clock): boolean {
  const [, ...parts] =
    /^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z$/.exec(address.get('X-Amz-Date') ?? '') ?? [];
  const [year = 0, month = 0, ...rest] = parts.map(Number);
  const signedAt = Date.UTC(year, month - 1, ...rest);
  return [clock.now(), Date.now()].some((now) => Math.abs(now - signedAt) < SIGNATURE_TOLERANCE);
}
