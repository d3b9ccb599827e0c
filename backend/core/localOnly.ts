import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

const LOCAL_HOSTS = new Set(['localhost', '127.0.0.1', '[::1]']);
const LOCAL_ADDRESSES = new Set(['127.0.0.1', '::1', '::ffff:127.0.0.1']);

/** Adds routes under /control/. What they are sent is JSON, whatever it is called, or nothing. */
export function openControls(
  http: FastifyInstance,
  addRoutes: (controls: FastifyInstance) => void,
): void {
  http.register(
    async (controls) => {
      const readJson = controls.getDefaultJsonParser('error', 'error');
      controls.removeAllContentTypeParsers();
      controls.addContentTypeParser('*', { parseAs: 'string' }, (request, body, done) => {
        if (body === '') done(null);
        else readJson(request, String(body), done);
      });
      controls.addHook('onRequest', refuseStrangers);
      addRoutes(controls);
    },
    { prefix: '/control' },
  );
}

/**
 * The controls can do anything to the house, so only this machine may use them, and no page of
 * another site that happens to be open in a browser here.
 */
async function refuseStrangers(request: FastifyRequest, reply: FastifyReply) {
  const { origin, host } = request.headers;
  const isLocal =
    LOCAL_ADDRESSES.has(request.ip) &&
    isLocalHost(`http://${host}`) &&
    (origin === undefined || isLocalHost(origin));
  if (!isLocal) return reply.code(403).send({ message: 'Controls work from this machine only' });
}

function isLocalHost(address: string): boolean {
  return URL.canParse(address) && LOCAL_HOSTS.has(new URL(address).hostname);
}
