import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Aedes } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';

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

/** The identity pool's client names itself with a UUID, longer than old brokers would take. */
const LONGEST_CLIENT_ID = 100;

export async function openBroker(isKnown: (accessKeyId: string) => boolean): Promise<Broker> {
  const broker = await Aedes.createBroker({ maxClientsIdLength: LONGEST_CLIENT_ID });
  const sockets = new WebSocketServer({ noServer: true, handleProtocols: chooseProtocol });
  const listeners = new Map<string, number>();

  // The app only listens. What the house publishes itself doesn't pass here.
  broker.authorizePublish = (_client, _packet, done) => done(new Error('Clients only listen'));
  broker.on('subscribe', (subscriptions) => {
    for (const { topic } of subscriptions) listeners.set(topic, (listeners.get(topic) ?? 0) + 1);
  });
  broker.on('unsubscribe', (topics) => {
    for (const topic of topics) {
      const left = (listeners.get(topic) ?? 0) - 1;
      if (left > 0) listeners.set(topic, left);
      else listeners.delete(topic);
    }
  });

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
      const accessKeyId = accessKeyOf(request.url ?? '');
      if (accessKeyId !== undefined && !isKnown(accessKeyId)) {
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
    topics: () => [...listeners.keys()],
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
function accessKeyOf(url: string): string | undefined {
  const credential = new URL(url, 'ws://house').searchParams.get('X-Amz-Credential');
  return credential?.split('/')[0];
}
