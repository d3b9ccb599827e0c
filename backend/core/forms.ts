import type { FastifyInstance } from 'fastify';

const FORM = 'application/x-www-form-urlencoded';

/** Lets routes read what the forms of plain pages send. */
export function readForms(http: FastifyInstance): void {
  if (http.hasContentTypeParser(FORM)) return;
  http.addContentTypeParser(
    FORM,
    { parseAs: 'string' },
    async (_request: unknown, body: string | Buffer) =>
      Object.fromEntries(new URLSearchParams(String(body))),
  );
}
