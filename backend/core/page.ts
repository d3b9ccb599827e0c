/*
 * Puts together small HTML pages that show what a request contained. Callers turn name and value
 * pairs into a list with `listFields`, which escapes them, and pass the result as `content` to
 * `sendPage`, which wraps it in the page and its styles. `sendPage` escapes nothing itself, so any
 * other text has to go through `escapeHtml` first, and only once.
 */
import type { FastifyReply } from 'fastify';

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export function escapeHtml(text: string): string {
  // Replaces in a single pass, so the ampersand of an entity just put in isn't escaped again, as
  // it would be with one replacement after another.
  return text.replace(/[&<>"']/g, (character) => ENTITIES[character] ?? character);
}

/**
 * Goes inline into every page, which therefore needs no second request. The `min-height` of `dd`
 * is one line high and keeps the row of an empty value from collapsing.
 */
const STYLES = `
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 24px;
    background: #f3f4f6; color: #16181d; font: 16px/1.45 system-ui, sans-serif; }
  main { width: 100%; max-width: 400px; background: #fff; border-radius: 16px; padding: 28px 24px;
    box-shadow: 0 8px 30px rgb(22 24 29 / 10%); }
  h1 { margin: 0 0 4px; font-size: 24px; line-height: 1.2; }
  p { margin: 0 0 20px; color: #5b616e; overflow-wrap: anywhere; }
  button { display: flex; align-items: center; gap: 14px; width: 100%; margin: 0 0 10px;
    padding: 12px 14px; border: 1px solid #d9dce3; border-radius: 12px; background: #fff;
    color: inherit; font: inherit; text-align: left; cursor: pointer; }
  button:hover, button:focus-visible { border-color: #16181d; }
  .initials { flex: none; display: grid; place-items: center; width: 40px; height: 40px;
    border-radius: 50%; background: #16181d; color: #fff; font-weight: 600; font-size: 14px; }
  .email { display: block; color: #5b616e; font-size: 14px; overflow-wrap: anywhere; }
  .cancel { display: block; padding: 14px; color: #5b616e; text-align: center; }
  dl { margin: 0 0 20px; overflow-wrap: anywhere; }
  dt { color: #5b616e; font-size: 14px; }
  dd { margin: 0 0 12px; min-height: 1.45em; }
`;

/** What a page was sent, by name. */
export function listFields(fields: Iterable<[string, string]>): string {
  // Takes pairs and not an object, so a name that was sent twice gets two rows, in the order
  // given.
  const rows = [...fields].map(
    ([name, value]) => `<dt>${escapeHtml(name)}</dt><dd>${escapeHtml(value)}</dd>`,
  );
  return `<dl>${rows.join('')}</dl>`;
}

/** Sends a page of an outside company. The title and texts in `content` are escaped by the caller. */
export function sendPage(reply: FastifyReply, title: string, content: string): FastifyReply {
  return reply
    .type('text/html; charset=utf-8')
    .header('cache-control', 'no-store')
    .send(`<!doctype html>
<html lang="en">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLES}</style>
</head>
<body><main><h1>${title}</h1>${content}</main></body>
</html>`);
}
