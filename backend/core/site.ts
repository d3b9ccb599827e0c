import fastifyStatic from '@fastify/static';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Nothing under these is ever a page of the app, so a wrong address there says so. */
const SERVICES = /^\/(api|prod|control|public|identity|mqtt|outside)(\/|$)/;
/** The bundler puts a hash of its content into the name of each file. */
const HASHED = /[.-][0-9a-f]{20,}\./;

export const isServicePath = (path: string) => SERVICES.test(path);

/** Serves an exported app. Every address that isn't a file is a screen, which the app finds. */
export async function serveApp(http: FastifyInstance, appDir: string): Promise<void> {
  await http.register(fastifyStatic, {
    root: appDir,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => {
      const isForEver = HASHED.test(path);
      reply.setHeader(
        'cache-control',
        isForEver ? 'public, max-age=31536000, immutable' : 'no-cache',
      );
    },
  });
  http.setNotFoundHandler((request, reply) =>
    isPage(request)
      ? reply.sendFile('index.html')
      : reply.code(404).send({ message: `Nothing at ${request.url}` }),
  );
}

function isPage({ method, url, headers }: FastifyRequest): boolean {
  const path = url.split('?')[0] ?? '';
  if ((method !== 'GET' && method !== 'HEAD') || isServicePath(path)) return false;
  const isNamedAsFile = path.slice(path.lastIndexOf('/')).includes('.');
  return !isNamedAsFile || headers.accept?.includes('text/html') === true;
}
