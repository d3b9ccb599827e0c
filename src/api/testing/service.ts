/*
 * Lets an axios client talk to a local HTTP server in place of the real hosts. Each request is
 * read to its end, recorded in `requests` and then passed to `service.answer`, which a test can
 * replace at any time, as it is looked up anew for every request.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type AxiosInstance, getAdapter } from 'axios';

/** A request as it reached the service. */
export interface SentRequest {
  method?: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingMessage['headers'];
  text: string;
}

/**
 * Has to end the reply, or the client keeps waiting.
 */
export type Answer = (reply: ServerResponse, request: SentRequest) => void;

export function answerJson(data: unknown, status = 200, headers: Record<string, string> = {}) {
  return answerText(JSON.stringify(data), status, headers);
}

export function answerText(
  text: string,
  status = 200,
  headers: Record<string, string> = {},
): Answer {
  return (reply) => reply.writeHead(status, headers).end(text);
}

/** A real HTTP service that plays all of the auction house's services for one client. */
export async function startService(client: AxiosInstance) {
  const requests: SentRequest[] = [];
  const service = {
    requests,
    answer: answerJson({}) as Answer,
    // `close` alone waits for open connections, so these are cut first.
    stop: () => {
      server.closeAllConnections();
      server.close();
    },
  };
  const server = createServer(async (request, reply) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://service');
    let text = '';
    for await (const chunk of request) text += chunk;
    const { method, headers } = request;
    // Of a repeated key only the last value stays: `?a=1&a=2` gives `{ a: '2' }`.
    const query = Object.fromEntries(searchParams);
    const sent = { method, path: pathname, query, headers, text };
    requests.push(sent);
    service.answer(reply, sent);
  });
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  // Taken before the adapter is replaced, or the new one would call itself.
  const send = getAdapter(client.defaults.adapter);
  client.defaults.adapter = (request) => {
    const path = (request.url ?? '').replace(/^https?:\/\/[^/]+/, '');
    return send({ ...request, url: `http://127.0.0.1:${port}${path}` });
  };
  return service;
}
