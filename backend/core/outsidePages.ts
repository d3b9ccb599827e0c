import type { FastifyInstance, FastifyRequest } from 'fastify';
import { escapeHtml, listFields, sendPage } from './page';

const NAMES: Record<string, string> = {
  ups: 'UPS',
  usps: 'USPS',
  fedex: 'FedEx',
  'vault-partner': 'The vault partner',
};

/** The query of a request as its sender meant it, in the order given. */
function queryOf({ url }: FastifyRequest): [string, string][] {
  return [...new URL(url, 'http://house').searchParams];
}

/**
 * Stands for the sites of other companies that the app opens: carriers, the vault partner, and the
 * form service, whose forms the app shows in a frame. Each page shows what it was asked for.
 */
export function serveOutsidePages(http: FastifyInstance): void {
  http.get<{ Params: { company: string; '*': string } }>(
    '/outside/:company/*',
    (request, reply) => {
      const { company, '*': path } = request.params;
      const title = escapeHtml(NAMES[company] ?? company);
      return sendPage(reply, title, listFields([['Page', `/${path}`], ...queryOf(request)]));
    },
  );

  http.get<{ Params: { formId: string } }>('/outside/forms/:formId(^\\d+$)', (request, reply) => {
    const { formId } = request.params;
    return sendPage(reply, 'A form', `${FORM}${exchange(formId, queryOf(request))}`);
  });
}

const FORM = '<p>The real form service shows the form to fill in here.</p>';

/** What the app opened the form with, and what it answers when the form asks it for room. */
function exchange(formId: string, query: [string, string][]): string {
  return `<details><summary>What the app sent with it</summary>
${listFields(query)}<p id="answer">Nothing yet</p></details>
<script>
  addEventListener('message', ({ source, data }) => {
    if (source === parent) document.getElementById('answer').textContent = data;
  });
  if (parent !== window) parent.postMessage('setHeight:900:${formId}', '*');
</script>`;
}
