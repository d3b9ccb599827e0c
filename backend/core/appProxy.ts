/*
 * Passes requests and WebSockets through to the app's development server, streaming both
 * directions without reading the bodies. Plain requests are caught in a hook, before Fastify
 * parses them; a WebSocket is replayed as raw text over a TCP connection. If one side fails or
 * goes away, the other is ended too.
 */
import { type IncomingMessage, request as send } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import { isServicePath } from './site';

const NOT_READY = `<!doctype html><meta http-equiv="refresh" content="1"><title>Velmor</title>
<p style="font:16px sans-serif;text-align:center;margin-top:40vh">The app is being prepared …</p>`;

/** Hands everything that no service answers to the development server of the app. */
export function passToApp(http: FastifyInstance, appProxy: string): void {
  const target = new URL(appProxy);
  // Before bodies are read: they are passed on as they come.
  http.addHook('onRequest', async (request, reply) => {
    // Unknown paths below a service stay with Fastify, so that they get its 404 and not a page of
    // the app.
    if (!request.is404 || isServicePath(request.url)) return;
    // From here on Fastify sends no answer of its own; everything goes through `reply.raw`.
    reply.hijack();
    const { raw } = request;
    const passed = send(
      target,
      { method: raw.method, path: raw.url, headers: { ...raw.headers, host: target.host } },
      (answer) => {
        reply.raw.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(reply.raw);
      },
    );
    passed.on('error', () => {
      // Once headers are out the status can't change, so the answer is cut off. Before that, a
      // page that reloads every second bridges the wait.
      if (reply.raw.headersSent) reply.raw.destroy();
      else reply.raw.writeHead(503, { 'content-type': 'text/html; charset=utf-8' }).end(NOT_READY);
    });
    reply.raw.on('close', () => passed.destroy());
    raw.pipe(passed);
  });
}

/** The same for WebSockets, by which the development server tells the app about changes. */
export function passSocketToApp(
  request: IncomingMessage,
  socket: Duplex,
  head: Buffer,
  appProxy: string,
): void {
  const target = new URL(appProxy);
  const passed = connect(Number(target.port || 80), target.hostname, () => {
    const headers = { ...request.headers, host: target.host };
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
    passed.write(`${request.method} ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
    // Bytes that came along with the upgrade request. They have to go out before the piping
    // starts, or the server would miss the beginning of the stream.
    passed.write(head);
    passed.pipe(socket).pipe(passed);
  });
  passed.on('error', () => socket.destroy());
  socket.on('error', () => passed.destroy());
}
