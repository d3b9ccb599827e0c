import type { FastifyInstance } from 'fastify';

const WIDTH = 412;
const HEIGHT = 915;

/**
 * Shows the app at phone size in a wide window. The address of the frame is kept in the one of the
 * page, so that a reload comes back to the same screen.
 */
const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Velmor</title>
<style>
  html, body { height: 100%; margin: 0; }
  body { display: grid; place-items: center; background: #e7e9ee; }
  iframe {
    width: ${WIDTH}px; height: min(${HEIGHT}px, calc(100vh - 32px)); border: 0; background: #fff;
    border-radius: 28px; box-shadow: 0 0 0 10px #15171c, 0 24px 60px rgb(0 0 0 / 35%);
  }
</style>
<iframe title="Velmor app"></iframe>
<script>
  const PREFIX = '/phone';
  const rest = () => (location.pathname.slice(PREFIX.length) || '/') + location.search + location.hash;
  const inside = (path) => location.origin + path;
  if (window.innerWidth < ${WIDTH + 60}) {
    location.replace(inside(rest()));
  } else {
    const frame = document.querySelector('iframe');
    frame.src = inside(rest());
    setInterval(() => {
      const { pathname, search, hash } = frame.contentWindow.location;
      if (pathname === 'blank') return;
      const path = pathname + search + hash;
      if (path !== rest()) history.replaceState(null, '', PREFIX + path);
      if (frame.contentDocument.title) document.title = frame.contentDocument.title;
    }, 250);
  }
</script>
</html>`;

export function servePhonePage(http: FastifyInstance): void {
  for (const path of ['/phone', '/phone/*']) {
    http.get(path, (_request, reply) => reply.type('text/html; charset=utf-8').send(page));
  }
}
