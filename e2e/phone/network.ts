import { WebSocket } from 'ws';
import { nativeModule } from './native';

/** Sends a request to wherever the test leads it. */
export type Send = (
  url: string,
  request: { method: string; headers: Record<string, string>; body?: string },
) => Promise<Response>;

/** How native modules report what happens. */
type Tell = (event: string, details: unknown) => void;

/** All services are those of the house, whatever their address. */
export function sendTo(house: string): Send {
  /** In the form of the service that the phone asks. */
  const getFlags = async () => {
    const flags = (await (await fetch(`${house}/flags`)).json()) as Record<string, string>;
    const variants = Object.entries(flags).map(([key, value]) => [key, { key: value, value }]);
    return Response.json(Object.fromEntries(variants));
  };
  return async (url, request) => {
    const { pathname, search } = new URL(url);
    if (pathname.endsWith('/vardata')) return getFlags();
    // Flags that the phone decides on by itself: there are none.
    if (pathname.endsWith('/v2/flags')) return Response.json([]);
    // Reports of what people do.
    if (pathname.endsWith('/2/httpapi')) return Response.json({ code: 200 });
    return fetch(house + pathname + search, request);
  };
}

/** What the phone's `XMLHttpRequest` is made of. */
export function requests(send: Send, tell: Tell): object {
  return nativeModule({
    async sendRequest(
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: { string?: string },
    ) {
      try {
        const reply = await send(url, {
          method,
          headers: Object.fromEntries(headers),
          body: method === 'GET' ? undefined : data.string,
        });
        const body = await reply.text();
        tell('didReceiveNetworkResponse', [
          id,
          reply.status,
          Object.fromEntries(reply.headers),
          url,
        ]);
        tell('didReceiveNetworkData', [id, body]);
        tell('didCompleteNetworkResponse', [id, null, false]);
      } catch (error) {
        tell('didCompleteNetworkResponse', [id, String(error), false]);
      }
    },
  });
}

/** What the phone's web sockets are made of. All of them lead to the house, too. */
export function webSockets(house: string, tell: Tell): object {
  const open = new Map<number, WebSocket>();
  return nativeModule({
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      const { pathname, search } = new URL(url);
      const address = house.replace(/^http/, 'ws') + pathname + search;
      const socket = new WebSocket(address, protocols ?? []);
      open.set(id, socket);
      socket.on('open', () => tell('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data: Buffer) =>
        tell('websocketMessage', { id, type: 'binary', data: data.toString('base64') }),
      );
      socket.on('close', (code) => tell('websocketClosed', { id, code, reason: '' }));
      socket.on('error', ({ message }) => tell('websocketFailed', { id, message }));
    },
    sendBinary: (base64: string, id: number) => open.get(id)?.send(Buffer.from(base64, 'base64')),
    close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
  });
}
