/*
 * Lets a signed-in person fetch a link with a random key, and serves the page behind it, where the
 * account for payouts is set up. The key leads back to the person through a map in memory that a
 * reset empties. Submitting the form sets getsPayouts on the holder, which the withdrawal route
 * checks.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyReply } from 'fastify';
import { fieldsOf, textOf } from '../../core/fields';
import { readForms } from '../../core/forms';
import type { House } from '../../core/house';
import { escapeHtml, sendPage } from '../../core/page';
import type { Holders } from '../holders';

const PATH = '/outside/payouts';

/**
 * The pages of the payout provider, where sellers set up the account that they are paid to. They open
 * without a token: their address carries a key that names the person.
 */
export function servePayoutAccounts(house: House, holders: Holders): void {
  const { http, origin } = house;
  const people = new Map<string, string>();
  house.onReset(() => people.clear());

  http.get('/api/login_link', (request) => {
    const { id } = house.requirePerson(request);
    const key = randomUUID();
    people.set(key, id);
    return {
      status: holders.of(id).getsPayouts ? 'complete' : 'incomplete',
      url: `${origin}${PATH}?key=${key}`,
    };
  });

  // The page's form posts URL-encoded fields, which Fastify doesn't parse by itself.
  readForms(http);
  const show = (reply: FastifyReply, key: string) => {
    const personId = people.get(key);
    if (!personId) {
      return sendPage(reply.code(404), 'Unknown account', '<p>Open this page from the app.</p>');
    }
    const { getsPayouts } = holders.of(personId);
    return sendPage(
      reply,
      'Your payout account',
      getsPayouts
        ? '<p>It is complete. You can close this page.</p>'
        : `<p>Payouts go to Chase Bank 6789.</p><form method="post"><button name="key" value="${escapeHtml(key)}">Set up the account</button></form>`,
    );
  };
  http.get(PATH, ({ query }, reply) => show(reply, textOf(fieldsOf(query), 'key')));
  http.post(PATH, ({ body }, reply) => {
    const key = textOf(fieldsOf(body), 'key');
    const personId = people.get(key);
    // Set before the page is shown, so that show already finds the account complete. An unknown
    // key changes nothing and gets the 404 page.
    if (personId) holders.of(personId).getsPayouts = true;
    return show(reply, key);
  });
}
